/*
 * Plays the banner's way in and out. ShowBanner puts all parts at their start and runs two
 * animations side by side, one for the banner and one for its content; Leave cuts the first short.
 * Either way End hides the view and reports back once.
 */
#include "game/daily/missions/MissionPopUpBannerView.h"

#include "engine/text/Text.h"
#include "engine/tween/Animation.h"
#include "engine/ui/ProgressBar.h"

namespace varnholt {
namespace {

constexpr Vec2 kFromAbove{0, 500};

}  // namespace

void MissionPopUpBannerView::SetTexts(const std::string& bundleName, const std::string& description) {
  Part<Text>("BundleName").SetText(bundleName);
  Part<Text>("MissionDescription").SetText(description);
}

void MissionPopUpBannerView::ShowBanner(IDisposer& life, Tweens& tweens, std::function<void()> onComplete) {
  // In seconds. The content starts at 0.45, when the banner has arrived at 0.35, and is done by
  // 1.25, long before the banner leaves at 2.95.
  constexpr float kAppear = 0.35f, kPause = 2.6f, kDisappear = 0.25f, kContentDelay = 0.45f;
  Node &banner = Part("Banner"), &checkmark = Part("Checkmark");
  auto& bar = Part<ProgressBar>("ProgressBar");
  SetVisible(true);
  banner.SetPosition(_start + kFromAbove);
  banner.SetAlpha(0);
  checkmark.SetScale({});
  bar.SetValue(0);
  _onComplete = std::move(onComplete);
  _sliding.Set(tweens.Play(life))
      ->Append(kAppear, MoveTo(banner, _start), Ease::OutBack)
      .Join(kAppear, FadeTo(banner, 1))
      .Wait(kPause)
      .Append(kDisappear, MoveTo(banner, _start + kFromAbove))
      .Join(kDisappear, FadeTo(banner, 0))
      .OnComplete([this] { End(); });
  tweens.Play(life)
      ->Wait(kContentDelay)
      .Append(0.4f, ScaleTo(checkmark, {1.36f, 1.36f}), Ease::OutBack)
      .Join(0.8f, Count(0, 1, [&bar](float filled) { bar.SetValue(filled); }), Ease::OutExpo);
}

void MissionPopUpBannerView::Leave(IDisposer& life, Tweens& tweens) {
  constexpr float kSeconds = 0.12f;
  Node& banner = Part("Banner");
  // Takes the place of the slide that is running, which would otherwise pull at the banner too and
  // call End a second time.
  _sliding.Set(tweens.Play(life))
      ->Append(kSeconds, MoveTo(banner, _start + kFromAbove))
      .Join(kSeconds, FadeTo(banner, 0))
      .OnComplete([this] { End(); });
}

void MissionPopUpBannerView::End() {
  SetVisible(false);
  // Emptied before the call, so that the callback may already show the next banner and set its
  // own.
  std::exchange(_onComplete, nullptr)();
}

}  // namespace varnholt
