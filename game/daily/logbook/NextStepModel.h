#pragma once
#include "game/daily/logbook/BattleSteps.h"
#include "game/daily/logbook/CaptainSteps.h"
#include "game/daily/logbook/FleetSteps.h"
#include "game/daily/logbook/Investments.h"

namespace varnholt {

// Decides what helps most now. Who has settled on two islands follows the missions, and is told only of docks
// and of ships that wait for a hand. It is read, not remembered: whoever comes back finds the right page.
class NextStepModel {
 public:
  NextStepModel(const FleetSteps& fleet, const Investments& investments, const CaptainSteps& captains,
                const BattleSteps& battles, const DocksModelPool& docks)
      : _fleet(fleet), _investments(investments), _captains(captains), _battles(battles), _docks(docks) {}

  std::optional<NextStep> Now() const {
    if (const auto step = _battles.FirstBattle()) return step;
    if (const auto step = _fleet.FirstVoyage()) return step;
    if (const auto step = _fleet.Shipyard()) return step;
    if (const auto step = _fleet.ShipForEmptyDock()) return step;
    if (const auto step = _fleet.LetHerSailAlone()) return step;
    if (const auto step = _investments.Treasury()) return step;
    if (const auto step = _investments.DockToBuyNow()) return step;
    if (const auto step = _captains.NextCaptain(HasSettled())) return step;
    if (const auto step = _battles.NextBlueprint()) return step;
    if (const auto step = _investments.Successor()) return step;
    if (HasSettled() && _fleet.AllSailAlone()) return {};
    if (const auto step = _investments.FirstUpgrade()) return step;
    return _investments.Best();
  }

 private:
  bool HasSettled() const {
    constexpr std::int32_t kDocks = 8;  // those of the first two islands
    return _docks.Count().Value() >= kDocks;
  }

  const FleetSteps& _fleet;
  const Investments& _investments;
  const CaptainSteps& _captains;
  const BattleSteps& _battles;
  const DocksModelPool& _docks;
};

}  // namespace varnholt
