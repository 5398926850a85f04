#include "game/screen/panels/PanelQueue.h"

namespace varnholt {

PanelQueue::PanelQueue(IDisposer& life, const PanelManagementService& panels, Scheduler& time,
                       const ISceneLocationChanger* places)
    : _life(life), _panels(panels), _time(time), _places(places) {
  panels.OpenPanelViews().ObserveRemove().Subscribe(life, [this](const PanelView* closed) {
    if (closed->HoldsQueueBack()) TryAfterPause();
  });
  if (places) places->Current().Subscribe(life, [this] { TryAfterPause(); });
}

void PanelQueue::Add(std::function<void()> open) {
  _waiting.push(std::move(open));
  TryToOpen();
}

bool PanelQueue::IsHeldBack() const {
  if (_places && _places->Current().Value() == SceneLocation::BattleGrounds) return true;
  const auto holdsBack = [](const PanelView* panel) { return panel->HoldsQueueBack(); };
  return std::ranges::any_of(_panels.OpenPanelViews(), holdsBack);
}

void PanelQueue::TryToOpen() {
  if (_waiting.empty() || IsHeldBack()) return;
  const auto open = std::move(_waiting.front());
  _waiting.pop();
  TryAfterPause();  // it may have nothing to show
  open();
}

void PanelQueue::TryAfterPause() {
  constexpr std::int64_t kPause = 200;  // milliseconds; the closed panel needs half of it to leave
  _time.After(_life, kPause, [this] { TryToOpen(); });
}

}  // namespace varnholt
