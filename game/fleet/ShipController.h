#pragma once
#include "base/container/IInitializable.h"
#include "base/reactive/CustomLifecycle.h"
#include "engine/audio/AudioPlayer.h"
#include "engine/tween/Tweens.h"
#include "game/fleet/ShipModelPool.h"
#include "game/island/IslandView.h"

namespace varnholt {

// The player's first ship on the island: it rocks at its pier, sails when it is tapped, and shows what it
// brought home.
class ShipController final : public IInitializable {
 public:
  ShipController(IDisposer& life, IslandView& view, const ShipModelPool& ships, Tweens& tweens,
                 AudioPlayer& audio);
  void Initialize() override;

 private:
  void Sail(double secondsLeft);
  void ShowAt(float progress);
  void ShowGain();

  IDisposer& _life;
  IslandView& _view;
  ShipModel& _ship;
  Tweens& _tweens;
  AudioPlayer& _audio;
  Vec2 _pier;
  CustomLifecycle _stretch;  // of the way, until the next look at the clock
  float _progress = 0;       // of the trip: 0 and 1 are the pier
};

}  // namespace varnholt
