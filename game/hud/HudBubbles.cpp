#include "game/hud/HudBubbles.h"

#include "base/reactive/CombineLatest.h"
#include "base/text/TimeFormatter.h"

namespace varnholt {
namespace {

const char* DiscOf(HudBubblePlace place) {
  return place == HudBubblePlace::Offers   ? "bubble_violet"
         : place == HudBubblePlace::Videos ? "bubble_orange"
                                           : "bubble_blue";
}

bool CanBeHad(RewardedVideoState video) {
  return video == RewardedVideoState::Ready || video == RewardedVideoState::Refreshing;
}

std::string TextFor(std::int64_t secondsLeft, const std::string& text) {
  if (!text.empty() || secondsLeft <= 0) return text;
  return TimeFormatter::ConvertTimeToString(secondsLeft, TimeFormatter::d, TimeFormatter::s, 2, false);
}

}  // namespace

void HudBubbles::Add(IDisposer& life, const HudBubble& bubble) {
  const bool isVideo = bubble.Place == HudBubblePlace::Videos;
  Node& place = isVideo ? _videos.Place() : _island.Place(bubble.Place);
  const auto hung = _hung.emplace(_hung.end(), _loader, place);
  OnDisposal(life, [this, hung, &place] {
    _hung.erase(hung);
    Arrange(place);
  });
  HudBubbleView& view = hung->view;
  view.SetVisible(false);
  view.SetDisc(bubble.Disc.empty() ? DiscOf(bubble.Place) : bubble.Disc);
  view.SetIcon(bubble.Icon);
  if (isVideo) {
    _ads.VideoState().Subscribe(life, [&view](RewardedVideoState state) { view.SetVideo(state); });
    _ads.NoAdsModeEnabled().Subscribe(life, [&view](bool noAds) { view.SetForVideo(!noAds); });
  }
  view.SetShining(bubble.Shines);
  view.Button().OnClickAsObservable().Subscribe(life, bubble.OnTap);
  CombineLatest(bubble.SecondsLeft, bubble.Text, &TextFor).Subscribe(life, [&view](const std::string& text) {
    view.SetText(text);
  });
  bubble.Notification.Subscribe(life, [&view](const std::string& text) { view.SetNotification(text); });
  const Observable<bool> isVisible =
      isVideo ? CombineUsingAnd(bubble.IsVisible, _ads.VideoState().Select(&CanBeHad)) : bubble.IsVisible;
  isVisible.Subscribe(life, [this, hung, &place](bool visible) {
    hung->isWanted = visible;
    Arrange(place);
  });
}

void HudBubbles::Arrange(const Node& place) {
  for (Hung& hung : _hung) {
    if (hung.view.Root().Parent() != &place) continue;
    const bool visible = hung.isWanted;
    if (visible && !hung.view.Visible()) {
      hung.view.Root().SetScale({});
      _tweens.Play(hung.view.Root().Life())->Append(0.3f, ScaleTo(hung.view.Root(), {1, 1}), Ease::OutBack);
    }
    hung.view.SetVisible(visible);
  }
}

}  // namespace varnholt
