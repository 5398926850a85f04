#pragma once
#include <vector>

#include "game/balance/EnemySlots.h"

namespace varnholt {

// How strong the enemies of a battle are together, and how they share it, slot by slot.
struct BattleGenerationSettingDto {
  std::vector<double> EnemySlotWeights;
  std::vector<bool> IsBossByEnemySlotIndex;
  double TargetBattlePower = 0;

  static BattleGenerationSettingDto From(const EnemySlots& row, double targetBattlePower) {
    return {{row.Slot1Weight, row.Slot2Weight, row.Slot3Weight, row.Slot4Weight, row.Slot5Weight},
            {row.Slot1IsBoss, row.Slot2IsBoss, row.Slot3IsBoss, row.Slot4IsBoss, row.Slot5IsBoss},
            targetBattlePower};
  }
};

}  // namespace varnholt
