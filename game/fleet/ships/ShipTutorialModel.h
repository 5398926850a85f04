#pragma once
#include "base/container/IInitializable.h"
#include "game/fleet/ShipModel.h"
#include "game/fleet/docks/DocksModelPool.h"
#include "game/screen/tutorial/TutorialPersistence.h"

namespace varnholt {

// Tells the player which ships wait, and a newcomer what to do with the first one.
class ShipTutorialModel final : public IInitializable {
 public:
  static constexpr std::string_view kTutorialShipId = "FirstShip";

  ShipTutorialModel(IDisposer& life, const ShipModel& ship, const TutorialPersistence& tutorial,
                    const DocksModelPool& docks)
      : _life(life), _ship(ship), _tutorial(tutorial), _docks(docks) {}
  void Initialize() override;

  // A ship that lies in port until the player sends her shines.
  bool ShouldDisplayHint() const { return !_ship.IsAutomated().Value(); }
  // Until it has sailed once, a finger shows where to tap.
  bool ShouldDisplayTutorialOnFirstShip() const { return !_tutorial.FirstShipSentOnRouteOnce().Value(); }
  // The finger comes back when she has been idle for a while, until there is more than her to look after.
  bool ShouldRemindToSail() const {
    return _ship.Id() == kTutorialShipId && !_tutorial.FirstDockBought().Value();
  }
  // As soon as there is gold for a dock an arrow leads there, and the finger steps back.
  const IReadOnlyReactiveProperty<bool>& DockComesFirst() const { return _docks.CanBuy(); }

 private:
  IDisposer& _life;
  const ShipModel& _ship;
  const TutorialPersistence& _tutorial;
  const DocksModelPool& _docks;
};

}  // namespace varnholt
