/*
 * Sets the island's scenery in motion once, when Initialize runs. A timer steps through the mill's
 * pictures, while tweens move the nodes that the island view finds by name. Timer and tweens are
 * all tied to the life handed in, so nothing here stops them by hand.
 */
#pragma once
#include <algorithm>

#include "base/container/IInitializable.h"
#include "base/reactive/Scheduler.h"
#include "engine/tween/Tweens.h"
#include "game/island/IslandView.h"

namespace varnholt {

// Wind over the island: the mill turns, clouds drift, gulls ride on it, the mountain smokes.
class IslandLife final : public IInitializable {
 public:
  IslandLife(IDisposer& life, const IslandView& island, Scheduler& time, Tweens& tweening)
      : _life(life), _island(island), _time(time), _tweening(tweening) {}

  void Initialize() override {
    _time.Every(_life, kSailStep, kSailStep, [this] {
      // Needs at least one picture, and a scene that starts with only the first one visible. With
      // four, _sail runs 0, 1, 2, 3, 0.
      const auto& sails = _island.MillSails().Children();
      sails[_sail]->SetVisible(false);
      _sail = (_sail + 1) % sails.size();
      sails[_sail]->SetVisible(true);
    });
    Sway("CloudLeft", {70, 0}, 34);
    Sway("CloudRight", {90, 0}, 47);
    Sway("CloudFar", {-120, 0}, 41);
    Sway("GullNear", {26, 16}, 2.3f);
    Sway("GullFar", {-18, 12}, 1.9f);
    Smoke("SmokeFirst", 0);
    Smoke("SmokeSecond", kSmoke / 2);
  }

 private:
  static constexpr std::int64_t kSailStep = 130;  // milliseconds
  static constexpr float kSmoke = 7;              // seconds until a puff has gone

  void Sway(const char* name, Vec2 way, float seconds) {
    Node& node = _island.Aloft(name);
    _tweening.Play(_life)
        ->Append(seconds, MoveTo(node, node.Position() + way), Ease::InOutSine)
        .ThereAndBack();
  }

  void Smoke(const char* name, float delay) {
    Node& puff = _island.Aloft(name);
    // Read once, before the tween moves the puff: each frame is reckoned from here, so no error
    // adds up.
    const Vec2 crater = puff.Position();
    _tweening.Play(_life)
        ->Delay(delay)
        .Append(kSmoke,
                Count(0, 1,
                      [&puff, crater](float way) {
                        // The rise is even but the drift grows with the square: halfway the puff
                        // is 115 up and only 15 aside.
                        puff.SetPosition(crater + Vec2{60 * way * way, 230 * way});
                        puff.SetScale({0.6f + 2.2f * way, 0.6f + 2.2f * way});
                        // Fades in over the first sixth, then out: 0.375 at halfway, and 0 at the
                        // end, so the jump back to the crater isn't seen.
                        puff.SetAlpha(0.75f * std::min(1.f, way * 6) * (1 - way));
                      }),
                Ease::Linear)
        .Repeat();
  }

  IDisposer& _life;
  const IslandView& _island;
  Scheduler& _time;
  Tweens& _tweening;
  std::size_t _sail = 0;
};

}  // namespace varnholt
