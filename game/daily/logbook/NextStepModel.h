#pragma once
#include "game/daily/logbook/BattleSteps.h"
#include "game/daily/logbook/CaptainSteps.h"
#include "game/daily/logbook/FleetSteps.h"
#include "game/daily/logbook/GiftSteps.h"
#include "game/daily/logbook/Investments.h"

namespace varnholt {

// Decides what helps most now: what opens something new, then what is there for the taking, then what gold is
// best spent for. While the player saves for that there may be a battle to win. Nothing of it is stored: it
// always follows from the island as it is now.
class NextStepModel {
 public:
  NextStepModel(const FleetSteps& fleet, const Investments& investments, const CaptainSteps& captains,
                const BattleSteps& battles, const GiftSteps& gifts)
      : _fleet(fleet), _investments(investments), _captains(captains), _battles(battles), _gifts(gifts) {}

  std::optional<NextStep> Now() const {
    if (const auto step = _battles.FirstBattle()) return step;
    if (const auto step = _fleet.FirstVoyage()) return step;
    if (const auto step = _fleet.Shipyard()) return step;
    if (const auto step = _captains.Tavern()) return step;
    if (const auto step = _fleet.ShipForEmptyDock()) return step;
    if (const auto step = _fleet.LetHerSailAlone()) return step;
    if (const auto step = _gifts.ToFetch()) return step;
    if (const auto step = _investments.Treasury()) return step;
    if (const auto step = _investments.DockToBuyNow()) return step;
    if (const auto step = _captains.NextCaptain()) return step;
    const auto battle = _battles.NextBattle();
    if (battle && battle->ShipType) return battle;  // a dock waits for her
    if (const auto step = _investments.Successor()) return step;
    const auto goal = _investments.Goal();
    if (goal && goal->IsWithinReach) return goal;
    if (battle) return battle;
    return goal ? goal : _gifts.ToEarn();  // once there is nothing left to buy
  }
  // A ship to be sent out besides that. On the first voyage this is the step itself.
  std::optional<NextStep> IdleShip() const {
    return _fleet.FirstVoyage() ? std::nullopt : _fleet.ForgottenShip();
  }

 private:
  const FleetSteps& _fleet;
  const Investments& _investments;
  const CaptainSteps& _captains;
  const BattleSteps& _battles;
  const GiftSteps& _gifts;
};

}  // namespace varnholt
