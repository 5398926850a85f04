#include "engine/ui/ReactiveButton.h"

#include <algorithm>

#include "base/app/IDispatcher.h"
#include "engine/input/EventSystem.h"
#include "engine/scene/Node.h"

namespace varnholt {
namespace {

constexpr double kHoldDelay = 0.5, kTick = 0.05;  // seconds
constexpr double kEnough = 1e-4;                  // frames do not add up exactly
constexpr int kSlowest = 6;                       // ticks between the first two repeats

}  // namespace

ReactiveButton::ReactiveButton(const Toolkit& tools) : _tools(tools) { WantFrames(); }

void ReactiveButton::OnAdded() {
  _tools.dispatcher.OnApplicationPauseEnter().Subscribe(Owner().Life(), [this] { CancelButtonClick(); });
}

void ReactiveButton::OnPointerDown() {
  _pressed = true;
  _cancelled = false;
  _ticksToWait = kSlowest;
  _held = 0;
  _lastTick = -kTick;
  Tell(_down);
}

void ReactiveButton::OnPointerUp() {
  _pressed = false;
  Tell(_up);
}

void ReactiveButton::OnPointerClick() {
  if (_cancelled || _tools.events.TouchCount() > 1) return;
  const bool interactable = Interactable();
  Tell(_click);
  _anyClick.OnNext(interactable);
}

void ReactiveButton::CancelButtonClick() {
  _cancelled = true;
  if (!_pressed) return;
  _pressed = false;
  Tell(_up);
}

void ReactiveButton::Update(float seconds) {
  if (!_pressed || _cancelled) return;
  _held += seconds;
  if (_held + kEnough < kHoldDelay || _held + kEnough - _lastTick < kTick) return;
  _lastTick = _held;
  _ticksLeft = std::clamp(_ticksLeft - 1, 0, _ticksToWait);
  if (_ticksLeft > 0) return;
  _ticksToWait = std::max(_ticksToWait - 1, 0);
  _ticksLeft = _ticksToWait;
  _ramped.OnNext();
}

}  // namespace varnholt
