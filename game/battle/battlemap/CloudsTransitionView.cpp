#include "game/battle/battlemap/CloudsTransitionView.h"

#include "base/random/IRandomRangeProvider.h"

namespace varnholt {

CloudsTransitionView::CloudsTransitionView(Node& clouds, Tweens& tweening, IRandomRangeProvider& luck)
    : ViewPart(clouds), _tweening(tweening), _luck(luck) {
  SetVisible(false);
  for (const auto& cloud : clouds.Children()) cloud->SetAlpha(0);
}

void CloudsTransitionView::PlayFadeIn(const CloudTransitionDTO& transition) {
  SetVisible(true);
  const Ref<Tween> tween = _sequence.Set(_tweening.Play(Root().Life()));
  Fade(*tween, transition.MaxDelay, transition.FadeDuration, 1);
  tween->ThenAt(transition.MaxDelay + transition.FadeDuration, [this, change = transition.OnFadeAction] {
    change();
    PlayFadeOut();
  });
}

void CloudsTransitionView::PlayFadeOut() {
  constexpr float kMaxDelay = 0.2f, kSeconds = 0.6f;
  const Ref<Tween> tween = _sequence.Set(_tweening.Play(Root().Life()));
  Fade(*tween, kMaxDelay, kSeconds, 0);
  tween->OnComplete([this] { SetVisible(false); });
}

void CloudsTransitionView::Fade(Tween& tween, float maxDelay, float seconds, float alpha) {
  constexpr std::int32_t kParts = 1000;
  for (const auto& cloud : Root().Children()) {
    const float delay = maxDelay * static_cast<float>(_luck.Range(0, kParts)) / kParts;
    tween.Insert(delay, seconds, FadeTo(*cloud, alpha), Ease::InSine);
  }
}

}  // namespace varnholt
