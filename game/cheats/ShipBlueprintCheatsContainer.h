#pragma once
#include <fmt/ranges.h>

#include "game/cheats/AbstractCheatContainer.h"
#include "game/fleet/ShipsData.h"
#include "game/fleet/shipyard/ShipBlueprintPersistence.h"

namespace varnholt {

class ShipBlueprintCheatsContainer final : public AbstractCheatContainer {
 public:
  ShipBlueprintCheatsContainer(IDisposer& life, CheatConsole& console, ShipBlueprintPersistence& blueprints,
                               const ShipsData& shipTable)
      : AbstractCheatContainer(life, console) {
    Category("ShipBlueprints");
    Value("UnlockedShipBlueprints", [&blueprints] {
      return fmt::format("{}", fmt::join(blueprints.UnlockedBlueprints().Items(), ", "));
    });
    Id("BlueprintShipType", _type, shipTable.ShipTypesAvailable());
    Key("Add", [this, &blueprints] { blueprints.AddBlueprint(_type); });
  }

 private:
  std::int32_t _type = 1;
};

}  // namespace varnholt
