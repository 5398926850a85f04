#pragma once
#include "game/fleet/ShipsPoolPersistence.h"
#include "game/fleet/shipyard/ShipBlueprintPersistence.h"
#include "game/screen/tutorial/TutorialPersistence.h"

namespace varnholt {

// Leads a new player from the second dock to the second ship, and shows the inventory once it is of use.
class ShipyardTutorialModel {
 public:
  ShipyardTutorialModel(IDisposer& life, const TutorialPersistence& tutorial,
                        const ShipsPoolPersistence& fleet, const ShipBlueprintPersistence& blueprints,
                        const ShipsData& shipTable);

  const IReadOnlyReactiveProperty<bool>& ShouldShowTutorialArrowOnBuildButton() const { return _onBuild; }
  const IReadOnlyReactiveProperty<bool>& ShouldShowTutorialArrowOnBuilding() const { return _onBuilding; }
  const IReadOnlyReactiveProperty<bool>& ShouldShowTutorialArrowOnBuy() const { return _onBuy; }
  static bool IsShipTutorial(std::int32_t shipType) { return shipType == 1; }
  bool ShipyardTutorialComplete() const { return _tutorial.FirstShipBought().Value(); }
  bool ShipyardBuildTutorialComplete() const { return _tutorial.ShipyardBuilt().Value(); }
  const IReadOnlyReactiveProperty<std::int32_t>& ShipsWaiting() const { return _waiting; }  // for a dock
  // Some docks could take one ship or another, or a ship waits for a dock.
  const IReadOnlyReactiveProperty<bool>& InventoryUnlocked() const { return _inventoryUnlocked; }

  void SetShipyardOpen(bool open) { _shipyardOpen.Set(open); }  // its panel

 private:
  static bool HasChoice(const ShipBlueprintPersistence& blueprints, const ShipsData& data);

  const TutorialPersistence& _tutorial;
  ReactiveProperty<bool> _shipyardOpen;
  ReactiveProperty<std::int32_t> _waiting;
  const IReadOnlyReactiveProperty<bool> _onBuy, _onBuild, _onBuilding, _inventoryUnlocked;
};

}  // namespace varnholt
