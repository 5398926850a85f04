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
  NextStepModel(const FleetSteps& fleetAdvice, const Investments& investments,
                const CaptainSteps& captainAdvice, const BattleSteps& battleAdvice,
                const GiftSteps& giftAdvice)
      : _fleetAdvice(fleetAdvice),
        _investments(investments),
        _captainAdvice(captainAdvice),
        _battleAdvice(battleAdvice),
        _giftAdvice(giftAdvice) {}

  std::optional<NextStep> Now() const {
    if (const auto step = _battleAdvice.FirstBattle()) return step;
    if (const auto step = _fleetAdvice.FirstVoyage()) return step;
    if (const auto step = _fleetAdvice.Shipyard()) return step;
    if (const auto step = _captainAdvice.Tavern()) return step;
    if (const auto step = _fleetAdvice.ShipForEmptyDock()) return step;
    if (const auto step = _fleetAdvice.LetHerSailAlone()) return step;
    if (const auto step = _giftAdvice.ToFetch()) return step;
    if (const auto step = _investments.Treasury()) return step;
    if (const auto step = _investments.DockToBuyNow()) return step;
    if (const auto step = _captainAdvice.NextCaptain()) return step;
    const auto battle = _battleAdvice.NextBattle();
    if (battle && battle->ShipType) return battle;  // a dock waits for her
    if (const auto step = _investments.Successor()) return step;
    const auto goal = _investments.Goal();
    if (goal && goal->IsWithinReach) return goal;
    if (battle) return battle;
    return goal ? goal : _giftAdvice.ToEarn();  // once there is nothing left to buy
  }
  // A ship to be sent out besides that. On the first voyage this is the step itself.
  std::optional<NextStep> IdleShip() const {
    return _fleetAdvice.FirstVoyage() ? std::nullopt : _fleetAdvice.ForgottenShip();
  }

 private:
  const FleetSteps& _fleetAdvice;
  const Investments& _investments;
  const CaptainSteps& _captainAdvice;
  const BattleSteps& _battleAdvice;
  const GiftSteps& _giftAdvice;
};

}  // namespace varnholt
