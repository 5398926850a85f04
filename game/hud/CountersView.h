#pragma once
#include "game/hud/HudLayers.h"
#include "game/hud/ResourcesHudView.h"

namespace varnholt {

// The counters. They lie over or under the panels.
class CountersView final : public View {
 public:
  CountersView(IDisposer& life, Stage& stage, const ViewLoader& loader);

  void SetState(const HudState& state);
  void SetEarnsAway(bool earns);  // without it there is nothing to show
  void SetBoosted(bool boosted);

  ResourcesHudView Cash, IdleCash, SmallCash, SuperCash, Energy, CaptainCash, AdventureEvolution, Boost;

 private:
  void Arrange();

  Stage& _stage;
  Node& _wallet;
  const Vec2 _secondRow;
  HudState _state;
  bool _earnsAway = false, _boosted = false;
};

}  // namespace varnholt
