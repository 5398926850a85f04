/*
 * Places the gifts along the bar and fills it.
 */
#include "game/videos/consecutiveads/ConsecutiveAdView.h"

#include <algorithm>

namespace varnholt {

void ConsecutiveAdView::SetStep(std::size_t index, float share, std::int32_t videos,
                                const std::string& gift) {
  const Node& way = Part("ProgressSlider");
  Node& step = Part(Step(index));
  // The bar lies centred, and a step may not stick out on the right. With a root of 400, a bar of
  // 360 and a step of 60, share 1 would be at 380 but is held at 370.
  const float left = (Root().Size().x - way.Size().x) / 2, last = Root().Size().x - step.Size().x / 2;
  step.SetPosition({std::min(left + way.Size().x * share, last), step.Position().y});
  Part<Text>(Step(index) + "/Videos").SetText(std::to_string(videos));
  Part<Text>(Step(index) + "/RewardText").SetText(gift);
}

void ConsecutiveAdView::SetAdProgress(const std::string& text, float share, Tweens& tweens,
                                      SerialDisposable& running) {
  auto& way = Part<ProgressBar>("ProgressSlider");
  Part<Text>("ProgressText").SetText(text);
  // Counts on from the value now shown, so an interrupted filling doesn't jump.
  running.Set(tweens.Play(Root().Life()))->Append(0.7f, Count(way.Value(), share, [&way](float value) {
                                                    way.SetValue(value);
                                                  }));
}

}  // namespace varnholt
