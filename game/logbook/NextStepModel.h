#pragma once
#include <optional>

#include "game/docks/DocksModelPool.h"
#include "game/fleet/ShipModelPool.h"
#include "game/shipyard/ShipyardModel.h"
#include "game/tutorial/TutorialPersistence.h"

namespace varnholt {

// One thing that is worth doing.
struct NextStep {
  enum class Task { SendShip, AwaitShip, UpgradeShip, BuyDock, BuildShipyard, BuildShip, AutomateShip };
  Task What;
  float Progress = 0;  // 0..1
  std::int32_t ShipType = 0;
  std::int32_t Owned = 0;  // docks or ships, before another one comes
};

// Decides what is worth doing next. That is read, not remembered: whoever comes back finds the right page.
class NextStepModel {
 public:
  NextStepModel(const TutorialPersistence& tutorial, const ShipModelPool& ships, const DocksModelPool& docks,
                const ShipyardModel& shipyard, const CashPersistence& cash)
      : _tutorial(tutorial), _ships(ships), _docks(docks), _shipyard(shipyard), _cash(cash) {}
  std::optional<NextStep> Now() const;  // none when all is built
  bool IsDone(const NextStep& step) const;

 private:
  const ShipModel* First() const {  // null when all were sold
    return _ships.ShipModels().Count() ? _ships.ShipModels()[0].get() : nullptr;
  }
  std::int32_t FirstLevel() const { return First() ? First()->Level.Level().Value() : 0; }

  const TutorialPersistence& _tutorial;
  const ShipModelPool& _ships;
  const DocksModelPool& _docks;
  const ShipyardModel& _shipyard;
  const CashPersistence& _cash;
};

}  // namespace varnholt
