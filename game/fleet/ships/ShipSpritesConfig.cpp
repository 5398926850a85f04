#include "game/fleet/ships/ShipSpritesConfig.h"

#include <algorithm>
#include <cctype>

#include "engine/render/ISprites.h"
#include "game/balance/ImportEntityProvider.h"
#include "game/balance/ShipTypesEntity.h"

namespace varnholt {

ShipSpritesConfig::ShipSpritesConfig(const ViewLoader& loader, const ImportEntityProvider& tables) {
  const ISprites& sprites = loader.Tools().sprites;
  for (const ShipTypesEntity::Param& type : tables.GetEntity<ShipTypesEntity>().Params) {
    std::string name = type.name;
    std::ranges::transform(name, name.begin(), [](unsigned char letter) { return std::tolower(letter); });
    const auto layer = [&](const char* part) {
      return ShipSprites::Facings{&sprites.Find(name + "_down" + part), &sprites.Find(name + "_up" + part)};
    };
    _ships[type.shipType].Layers = {layer("_glow"), layer("_shadow"), layer(""),
                                    layer("_trim"), layer("_flag"),   layer("_cargo")};
    _ships[type.shipType].Raider = &sprites.Find(name + "_raider");
  }
}

}  // namespace varnholt
