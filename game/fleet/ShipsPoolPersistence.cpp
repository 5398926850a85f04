#include "game/fleet/ShipsPoolPersistence.h"

#include <algorithm>
#include <stdexcept>

#include "base/random/NewId.h"

namespace varnholt {
namespace {

// A dock whose ship is gone would stay taken for ever.
void FreeAbandonedDocks(const DocksPoolPersistence& docks, const ShipsPoolSavegame& ships, IMVPLogger& log) {
  constexpr const char* kAbandoned = "Non-Existent ship assigned to dock fail safe";
  for (const auto& dock : docks.DocksPool()) {
    if (dock->IsFree() ||
        std::ranges::count(ships.ShipSavegames, dock->DockedShipId().Value(), &ShipSavegame::Id) > 0)
      continue;
    dock->DockedShipId().Set("");
    log.Error(Exception::Make<std::runtime_error>(kAbandoned), kAbandoned);
  }
}

// A ship of an unknown type or level becomes one that can sail: better than an island that can't be played.
void ReplaceUnknownShips(const ShipsData& data, ShipsPoolSavegame& ships, IMVPLogger& log) {
  constexpr const char* kUnknown = "Unknown ship fail safe";
  const std::vector<std::int32_t>& types = data.ShipTypesAvailable();
  const auto canSail = [&](std::int32_t type) {
    return std::ranges::count(types, type) > 0 && data.GetMaxLevel(type) > 0;  // some only raiders have
  };
  for (ShipSavegame& ship : ships.ShipSavegames) {
    const std::int32_t type = canSail(ship.ShipType) ? ship.ShipType : types.front();
    const std::int32_t level = std::clamp(ship.Level, 1, data.GetMaxLevel(type));
    if (type == ship.ShipType && level == ship.Level) continue;
    ship.ShipType = type;
    ship.Level = level;
    log.Error(Exception::Make<std::runtime_error>(kUnknown), kUnknown);
  }
}

}  // namespace

ShipsPoolPersistence::ShipsPoolPersistence(IDisposer& life, ShipsPoolSavegame& savegame,
                                           DocksPoolPersistence& ownDocks, const ShipsData& shipTable,
                                           Scheduler& time, IMVPLogger& log)
    : _life(life),
      _savegame(savegame),
      _ownDocks(ownDocks),
      _shipTable(shipTable),
      _time(time),
      _count(ToProperty(_ships.ObserveCountChanged(true), life)) {
  FreeAbandonedDocks(ownDocks, savegame, log);
  ReplaceUnknownShips(shipTable, savegame, log);
  constexpr const char* kAdrift = "Ship Moved To Inventory fail safe.";
  for (ShipSavegame& ship : savegame.ShipSavegames) {
    const bool hasDock = std::ranges::any_of(
        ownDocks.DocksPool(),
        [&ship](const DocksPoolPersistence::Dock& dock) { return dock->DockedShipId().Value() == ship.Id; });
    if (!hasDock && ship.ShipLocation != ShipLocation::Inventory) {
      ship.ShipLocation = ShipLocation::Inventory;
      log.Error(Exception::Make<std::runtime_error>(kAdrift), kAdrift);
    }
    _ships.Add(std::make_shared<ShipPersistence>(life, ship, time));
  }
}

ShipPersistence* ShipsPoolPersistence::GetShipPersistence(std::string_view id) const {
  const auto ship = std::ranges::find_if(_ships, [id](const Ship& s) { return s->Id() == id; });
  return ship == _ships.end() ? nullptr : ship->get();
}

ShipPersistence& ShipsPoolPersistence::AddShip(std::int32_t shipType,
                                               ShipDeliveryLocation shipDeliveryLocation) {
  const bool toDock = shipDeliveryLocation == ShipDeliveryLocation::Dock;
  // Asked for first: without a dock there must be no ship either.
  DockPersistence* dock =
      toDock ? &_ownDocks.GetFirstAvailableDockFor(_shipTable.GetShipSizeType(shipType)) : nullptr;
  const ShipLocation location = toDock ? ShipLocation::Docked : ShipLocation::Inventory;
  ShipSavegame& record =
      _savegame.ShipSavegames.emplace_back(ShipSavegame{NewId(), shipType, 1, {}, false, location});
  const auto ship = std::make_shared<ShipPersistence>(_life, record, _time);
  if (dock) dock->DockedShipId().Set(ship->Id());
  _ships.Add(ship);
  return *ship;
}

void ShipsPoolPersistence::DeletePersistence(const ShipPersistence& ship) {
  const auto found = std::ranges::find_if(_ships, [&ship](const Ship& s) { return s.get() == &ship; });
  if (found == _ships.end()) return;
  _gone.push_back(*found);
  auto& records = _savegame.ShipSavegames;
  const auto record = std::ranges::find(records, ship.Id(), &ShipSavegame::Id);
  if (record != records.end()) _goneRecords.splice(_goneRecords.end(), records, record);
  _ships.Remove(_gone.back());
}

}  // namespace varnholt
