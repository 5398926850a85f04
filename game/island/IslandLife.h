#pragma once
#include "base/container/IInitializable.h"
#include "base/reactive/Scheduler.h"
#include "engine/tween/Tweens.h"
#include "game/island/IslandView.h"

namespace varnholt {

// Wind over the island: the mill turns, clouds drift, gulls ride on it.
class IslandLife final : public IInitializable {
 public:
  IslandLife(IDisposer& life, const IslandView& island, Scheduler& scheduler, Tweens& tweens)
      : _life(life), _island(island), _scheduler(scheduler), _tweens(tweens) {}

  void Initialize() override {
    _scheduler.Every(_life, kSailStep, kSailStep, [this] {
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
  }

 private:
  static constexpr std::int64_t kSailStep = 130;  // milliseconds

  void Sway(const char* name, Vec2 way, float seconds) {
    Node& node = _island.Aloft(name);
    _tweens.Play(_life)->Append(seconds, MoveTo(node, node.Position() + way), Ease::InOutSine).ThereAndBack();
  }

  IDisposer& _life;
  const IslandView& _island;
  Scheduler& _scheduler;
  Tweens& _tweens;
  std::size_t _sail = 0;
};

}  // namespace varnholt
