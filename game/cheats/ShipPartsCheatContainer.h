#pragma once
#include "game/cheats/AbstractCheatContainer.h"
#include "game/fleet/ShipsData.h"
#include "game/rewards/chests/ShipPartsChestModel.h"

namespace varnholt {

class ShipPartsCheatContainer final : public AbstractCheatContainer {
 public:
  ShipPartsCheatContainer(IDisposer& life, CheatConsole& console, ShipPartsPersistence& parts,
                          ShipPartsChestModel& chests, const ShipPartsGatchaData& chestTable,
                          const ShipsData& shipTable)
      : AbstractCheatContainer(life, console), _gatchaId(chestTable.AllChestIds().front()) {
    Category("ShipParts");
    Id("Type", _type, shipTable.ShipTypesAvailable());
    Number(
        "ShipParts", [this, &parts] { return parts.GetShipParts(_type).Value(); },
        [this, &parts](std::int32_t count) { parts.GetShipParts(_type).Set(count); },
        {.least = 0, .most = 1e9});  // a chest can still add to that
    Category("ShipPartsGatcha");
    Id("GatchaId", _gatchaId, chestTable.AllChestIds());
    Key("GiveGatcha", [this, &chests] { chests.GiveChest(_gatchaId); });
  }

 private:
  std::int32_t _type = 1, _gatchaId;
};

}  // namespace varnholt
