#pragma once
#include <vector>

#include "base/reactive/SerialDisposable.h"
#include "engine/scene/Stage.h"
#include "engine/ui/ScrollView.h"
#include "engine/views/View.h"
#include "game/battle/BattleShipPossibleOutcome.h"
#include "game/battle/battlegrounds/AdventureCollectiblesOverviewView.h"
#include "game/battle/battlegrounds/BattleAbilityButtonView.h"
#include "game/battle/battlegrounds/BattleFighterHudView.h"

namespace varnholt {

// Over the waters of a battle: both sides' strength; before the fight the player's ships to choose from, then
// the captains who can act.
class BattleUiView final : public View {
 public:
  BattleUiView(IDisposer& life, Stage& stage, const ViewLoader& loader);

  const IReadOnlyButton& CloseButton() const { return Part<ReactiveButton>("CloseBattle"); }
  const IReadOnlyButton& FightButton() const { return Part<ReactiveButton>("FightButton"); }
  const IReadOnlyButton& DetailButton() const { return Part<ReactiveButton>("DetailButton"); }
  Node& TutorialArrowPosition() const { return Part("FightArrow"); }
  Node& Content() const { return _ships.Content(); }  // the cards of the ships
  void ScrollTo(const Node& card) const { _ships.ScrollTo(card); }

  void ResetView();
  void HideShipSelection();
  // The fight button says how it would probably end.
  void SetPossibleOutcome(BattleShipPossibleOutcome outcome);

  BattleFighterHudView PlayerHud, EnemyHud;
  AdventureCollectiblesOverviewView Collectibles;
  std::vector<BattleAbilityButtonView> AbilityButtons;  // by slot

 private:
  const ViewLoader& _loader;
  ScrollView& _ships;
  Node& _selection;
  SerialDisposable _slide;
};

}  // namespace varnholt
