#pragma once
#include <functional>

#include "base/reactive/SerialDisposable.h"
#include "engine/tween/Tweens.h"
#include "engine/views/ViewPart.h"

namespace varnholt {

class IRandomRangeProvider;

// Clouds roll over the map, something changes below them, and they leave.
struct CloudTransitionDTO {
  float MaxDelay = 0, FadeDuration = 0;  // seconds: until the last cloud comes, and of each
  std::function<void()> OnFadeAction;
};

class CloudsTransitionView final : public ViewPart {
 public:
  CloudsTransitionView(Node& clouds, Tweens& tweening, IRandomRangeProvider& luck);
  void PlayFadeIn(const CloudTransitionDTO& transition);

 private:
  void PlayFadeOut();
  void Fade(Tween& tween, float maxDelay, float seconds, float alpha);

  Tweens& _tweening;
  IRandomRangeProvider& _luck;
  SerialDisposable _sequence;
};

}  // namespace varnholt
