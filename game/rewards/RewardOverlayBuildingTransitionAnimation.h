#pragma once
#include <algorithm>
#include <utility>

#include "engine/render/ISprites.h"
#include "engine/scene/Particles.h"
#include "engine/scene/Picture.h"
#include "engine/tween/Tweens.h"
#include "engine/views/ViewPart.h"

namespace varnholt {

// A building site trembles, vanishes in a cloud of dust, and there is the building.
class RewardOverlayBuildingTransitionAnimation final : public ViewPart {
 public:
  using ViewPart::ViewPart;
  void Play(const Sprite& before, const Sprite& after, Tweens& tweens) {
    constexpr float kShakeDuration = 1.1f, kParticleTriggerTime = 0.95f, kSwitchDelay = 0.15f;
    for (const auto& [name, sprite] : {std::pair{"Before", &before}, {"After", &after}}) {
      Part<Picture>(name).FollowSprite();
      Part<Picture>(name).Show(*sprite);
    }
    // Large or small, it has the same room.
    const float scale = Root().Size().x * 0.9f / std::max(after.size.x, after.size.y);
    Part("Building").SetScale({scale, scale});
    tweens.Play(Root().Life())
        ->Append(kShakeDuration, Shake(Part("ShakeAnchor"), {22, 10}))
        .ThenAt(kParticleTriggerTime, [&dust = Part<Particles>("Dust")] { dust.Burst(); })
        .Wait(kSwitchDelay)
        .Then([&site = Part("Before"), &building = Part("After")] {
          site.SetVisible(false);
          building.SetVisible(true);
        });
  }
};

}  // namespace varnholt
