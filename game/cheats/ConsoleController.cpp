#include "game/cheats/ConsoleController.h"

#include <algorithm>

#include "game/cheats/AbstractCheatContainer.h"

namespace varnholt {
namespace {

constexpr int kFramesBetweenLooks = 15;  // four times a second
constexpr int kTaps = 3, kFramesForTaps = 60;
constexpr float kCorner = 0.1f;  // of the screen's width

}  // namespace

void ConsoleController::Initialize() {
  // Options of a container that is gone must not be read any more. New ones come many at a time: Update shows
  // them all at once.
  _console.OnContainersChanged().Subscribe(_life, [this] {
    if (_shown.empty()) return;
    _shown.clear();
    _view->Clear();
  });
  _console.OnClose().Subscribe(_life, [this] { SetOpen(false); });
  _dispatcher.EveryUpdate().Subscribe(_life, [this] { Update(); });
}

void ConsoleController::Update() {
  ++_frames;
  if (AsksForIt()) SetOpen(!_open);
  if (!_open) return;
  if (_shown.empty()) Fill();
  if (_frames % kFramesBetweenLooks == 0) Refresh();
}

// F1, or three taps in a corner.
bool ConsoleController::AsksForIt() {
  const Input& now = _events.Now();
  if (std::ranges::count(now.keys, "F1") > 0) return true;
  const Vec2 screen = _stage.Pixels();
  const float corner = kCorner * std::min(screen.x, screen.y);
  const auto isNear = [corner](float at, float end) { return at < corner || at > end - corner; };
  for (const Touch& touch : now.touches) {
    if (!touch.lifted || touch.dragging || !isNear(touch.at.x, screen.x) || !isNear(touch.at.y, screen.y))
      continue;
    if (_frames - _firstTap > kFramesForTaps) _taps = 0, _firstTap = _frames;
    if (++_taps == kTaps) return _taps = 0, true;
  }
  return false;
}

void ConsoleController::SetOpen(bool open) {
  if (_open == open) return;
  const bool isFirst = !_view.IfMade();
  _open = open;
  _view->SetVisible(open);
  if (isFirst) _view->Close().OnClickAsObservable().Subscribe(_life, [this] { SetOpen(false); });
}

void ConsoleController::Fill() {
  for (const auto& [name, container] : _console.Containers())
    for (const CheatOption& option : container->Options()) {
      ToolView& tool = _view->Add(option);
      tool.OnStep().Subscribe(tool.Root().Life(), [this, &option](int steps) {
        option.Step(steps);
        Refresh();  // shows nothing if the option has replaced the savegame
      });
      tool.OnWritten().Subscribe(tool.Root().Life(), [this, &option](const std::string& text) {
        option.Set(text);
        Refresh();
      });
      _shown.emplace_back(&option, &tool);
    }
  Refresh();
}

void ConsoleController::Refresh() {
  if (_events.IsWriting()) return;
  for (const auto& [option, tool] : _shown)
    if (option->read) tool->Show(option->read());
}

}  // namespace varnholt
