#pragma once
#include <optional>

#include "game/balance/SagaBattlesData.h"
#include "game/fleet/ships/ShipyardType.h"
#include "game/fleet/shipyard/AvailableShipsModel.h"
#include "game/fleet/shipyard/ShipBlueprintPersistence.h"
#include "game/screen/tutorial/TutorialPersistence.h"

namespace varnholt {

// The shipyard turns parts into ships. It knows which ship is worth building next, which plans the player has
// not looked at yet, and what its panel shows.
class ShipyardModel {
 public:
  static constexpr std::int32_t UnlockDockCount = 2;
  ShipyardModel(IDisposer& life, const ShipBlueprintPersistence& blueprints,
                const AvailableShipsModel& available, const ShipsData& shipTable,
                const SagaBattlesData& sagaTable, const DocksPoolPersistence& ownDocks,
                const TutorialPersistence& tutorial);

  const IReadOnlyReactiveProperty<bool>& IsUnlocked() const { return _isUnlocked; }
  const IReadOnlyReactiveProperty<bool>& IsBuilt() const { return _isBuilt; }
  // The type that the building shows as ready to be built.
  const IReadOnlyReactiveProperty<std::optional<std::int32_t>>& BestShipReadyToBuy() const { return _best; }
  // Types whose plans came since the game was started, until the player has selected their size.
  const ReactiveCollection<std::int32_t>& UnseenShips() const { return _unseen; }

  const IReadOnlyReactiveProperty<SizeType>& ActiveFilter() const { return _activeFilter; }
  void SetFilter(SizeType size) { _activeFilter.SetForced(size); }
  // The size of which most docks wait for a ship; the active one where it is among them, or where none waits.
  SizeType MostNeededSize() const;
  // The type that the player was led to; 0 for none.
  const IReadOnlyReactiveProperty<std::int32_t>& SoughtShip() const { return _sought; }
  void Seek(std::int32_t shipType) { _sought.Set(shipType); }
  const IReadOnlyReactiveProperty<ShipyardType>& InventoryModeActive() const { return _inventoryMode; }
  void SetInventoryMode(ShipyardType mode) { _inventoryMode.Set(mode); }

 private:
  std::optional<std::int32_t> BestShip() const;
  void MarkSeen(SizeType size);

  const AvailableShipsModel& _available;
  const ShipsData& _shipTable;
  const SagaBattlesData& _sagaTable;
  const DocksPoolPersistence& _ownDocks;
  const IReadOnlyReactiveProperty<bool> _isUnlocked;
  const IReadOnlyReactiveProperty<bool>& _isBuilt;
  ReactiveProperty<std::optional<std::int32_t>> _best;
  ReactiveCollection<std::int32_t> _unseen;
  ReactiveProperty<std::int32_t> _sought;
  ReactiveProperty<SizeType> _activeFilter{SizeType::S};
  ReactiveProperty<ShipyardType> _inventoryMode{ShipyardType::Construction};
};

}  // namespace varnholt
