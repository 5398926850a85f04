#include "platform/ads/TestVideo.h"

#include <algorithm>

#include "base/time/LongestFrame.h"

namespace varnholt {

void TestVideo::Watch(const std::string&, Reactions reactions) {
  _reactions = std::move(reactions);
  _played = {};
  _isOver = false;
  _lastFrame = _time.UtcNow();
  _view->SetCanCollect(false);
  Ask(false);
  _view->SetVisible(true);
  _view->Picture().OnClickAsObservable().Subscribe(_showing, [this] { _reactions.onClick(); });
  _view->CloseButton().OnClickAsObservable().Subscribe(_showing, [this] { Ask(true); });
  _view->StayButton().OnClickAsObservable().Subscribe(_showing, [this] { Ask(false); });
  _view->LeaveButton().OnClickAsObservable().Subscribe(_showing, [this] { Close(); });
  _view->CollectButton().OnClickAsObservable().Subscribe(_showing, [this] { Close(); });
  _dispatcher.EveryUpdate().Subscribe(_showing, [this] { Play(); });
  Play();
}

// By the clock on the wall: the game's time stands still. A frame counts at most as much as in the game.
void TestVideo::Play() {
  constexpr TimeSpan kUntilCross = TimeSpan::FromSeconds(3);
  const DateTime now = _time.UtcNow();
  const TimeSpan passed =
      std::clamp(now - std::exchange(_lastFrame, now), TimeSpan{}, TimeSpan::FromSeconds(kLongestFrame));
  if (_isAsking) return;
  _played = std::min(_played + passed, _length);
  const TimeSpan left = _length - _played;
  const bool isOver = left == TimeSpan{};
  if (isOver && !std::exchange(_isOver, true)) _reactions.onEnd();
  const std::int64_t seconds = (left.Ticks + TimeSpan::kPerSecond - 1) / TimeSpan::kPerSecond;
  _view->SetCountdown(isOver ? R"(<sprite name="icon_check">)" : std::to_string(seconds));
  _view->SetCanClose(!isOver && _played >= kUntilCross);
  _view->SetCanCollect(isOver);
  _view->Play(
      static_cast<float>(passed.Ticks) / TimeSpan::kPerSecond,
      static_cast<float>(_played.Ticks) / static_cast<float>(std::max<std::int64_t>(_length.Ticks, 1)));
}

void TestVideo::Ask(bool asks) {
  _isAsking = asks;
  _view->SetAsking(asks);
}

void TestVideo::Close() {
  _showing.Reset();
  _view->SetVisible(false);
  std::exchange(_reactions, {}).onClose();
}

}  // namespace varnholt
