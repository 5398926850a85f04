#pragma once
#include "engine/render/ISprites.h"
#include "game/hud/BoostsBubbleView.h"
#include "game/hud/HudLayers.h"
#include "game/hud/ResourcesHudView.h"

namespace varnholt {

// The counters. They lie over or under the panels.
class CountersView final : public View {
 public:
  CountersView(IDisposer& life, Stage& stage, const ViewLoader& loader);

  void SetState(const HudState& state);
  void SetEarnsAway(bool earns);  // whether any ship earns while nobody plays; else that counter is hidden
  void SetIncomeIcon(const std::string& sprite);
  void SetBoostsBubbleVisible(bool visible);
  void SetNextEnergy(const std::string& text);  // when some grows back, or that there is no room for more

  const IReadOnlyButton& AdventureInfoButton() const {
    return Part<ReactiveButton>("AdventureEvolution/InfoButton");
  }
  const IReadOnlyButton& AwayButton() const { return Part<ReactiveButton>("IdleCash/AwayButton"); }
  ResourcesHudView Cash, IdleCash, SmallCash, SuperCash, Energy, CaptainCash, AdventureEvolution;
  BoostsBubbleView Boost;

 private:
  void Arrange();

  Stage& _stage;
  const ISprites& _sprites;
  Node& _wallet;
  const Vec2 _secondRow;
  HudState _state;
  bool _earnsAway = false, _showsBoosts = false;
};

}  // namespace varnholt
