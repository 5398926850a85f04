#pragma once
#include <optional>

#include "game/daily/logbook/ShipStep.h"
#include "game/daily/treasures/BoostCardsUnlockModel.h"
#include "game/fleet/shipyard/ShipBlueprintPersistence.h"
#include "game/harbour/NextDockModel.h"

namespace varnholt {

// What gold is best spent for.
class Investments {
 public:
  struct Surroundings {
    const CashPersistence& Cash;
    const ShipModelPool& Ships;
    const ShipsData& ShipTable;
    const ShipPerformance& Performance;
    const DocksModelPool& Docks;
    const NextDockModel& NextDock;
    const AvailableShipsModel& Available;
    const ShipBlueprintPersistence& Blueprints;
    const BoostCardsUnlockModel& TreasuryUnlock;
  };
  explicit Investments(const Surroundings& around) : _around(around) {}

  std::optional<NextStep> Treasury() const;
  // Who has saved for a dock already isn't sent to spend the gold elsewhere: each dock opens something new.
  std::optional<NextStep> DockToBuyNow() const;
  // A new type that soon earns more than an old ship, where there is only one dock for both.
  std::optional<NextStep> Successor() const;
  std::optional<NextStep> Goal() const;  // what pays for itself soonest

 private:
  NextStep Upgrade(const ShipModel& ship, std::int32_t goal) const;
  NextStep NextDock() const;
  const ShipModel* PoorestInDock(SizeType size) const;
  double Income() const;  // gold per second
  double Loot(std::int32_t shipType, std::int32_t level) const;
  double UpgradeCosts(std::int32_t shipType, std::int32_t from, std::int32_t to) const;
  float Saved(double price) const;

  const Surroundings& _around;
};

}  // namespace varnholt
