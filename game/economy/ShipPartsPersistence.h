#pragma once
#include <map>

#include "base/reactive/ReactiveExtensions.h"
#include "game/economy/ShipPartsPoolSavegame.h"

namespace varnholt {

// The parts that wait to become ships, counted for each type of ship. Whoever is given the count may change
// it.
class ShipPartsPersistence {
 public:
  ShipPartsPersistence(IDisposer& life, ShipPartsPoolSavegame& savegame) : _life(life), _savegame(savegame) {
    for (ShipPartsSavegame& record : savegame.ShipPartSavegames) Keep(record);
  }

  const ReactiveProperty<std::int32_t>& GetShipParts(std::int32_t shipType) {
    const auto parts = _parts.find(shipType);
    return parts != _parts.end()
               ? parts->second
               : Keep(_savegame.ShipPartSavegames.emplace_back(ShipPartsSavegame{shipType, 0}));
  }

 private:
  const ReactiveProperty<std::int32_t>& Keep(ShipPartsSavegame& record) {
    return _parts.try_emplace(record.ShipType, Remembered(_life, record.ShipPartAmount)).first->second;
  }

  IDisposer& _life;
  ShipPartsPoolSavegame& _savegame;
  std::map<std::int32_t, ReactiveProperty<std::int32_t>> _parts;
};

}  // namespace varnholt
