#pragma once
#include "game/balance/BattleGenerationSettingDto.h"
#include "game/fleet/ShipsData.h"

namespace varnholt {

// Finds ships that are together as strong as a level asks for. The same tables always give the same ships.
class BattleGenerator {
 public:
  explicit BattleGenerator(const ShipsData& shipTable) : _shipTable(shipTable) {}
  std::vector<EnemyShip> GenerateEnemyShips(const BattleGenerationSettingDto& settings) const;

 private:
  EnemyShip PickShip(double battlePower, std::int32_t excludedShipType) const;
  const ShipsData& _shipTable;
};

}  // namespace varnholt
