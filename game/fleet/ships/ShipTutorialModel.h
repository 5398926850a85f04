#pragma once
#include "base/container/IInitializable.h"
#include "game/fleet/ShipModel.h"
#include "game/screen/tutorial/TutorialPersistence.h"

namespace varnholt {

// Tells the player which ships wait, and a newcomer what to do with the first one.
class ShipTutorialModel final : public IInitializable {
 public:
  static constexpr std::string_view kTutorialShipId = "FirstShip";

  ShipTutorialModel(IDisposer& life, const ShipModel& ship, const TutorialPersistence& tutorial)
      : _life(life), _ship(ship), _tutorial(tutorial) {}
  void Initialize() override;

  // A ship that lies in port until the player sends her shines.
  bool ShouldDisplayHint() const { return !_ship.IsAutomated().Value(); }
  // Until it has sailed once, a finger shows where to tap.
  bool ShouldDisplayTutorialOnFirstShip() const { return !_tutorial.FirstShipSentOnRouteOnce().Value(); }

 private:
  IDisposer& _life;
  const ShipModel& _ship;
  const TutorialPersistence& _tutorial;
};

}  // namespace varnholt
