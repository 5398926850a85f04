#pragma once
#include <cstdint>
#include <vector>

#include "base/records/Fields.h"

namespace varnholt {

// The ten battles of the daily adventure.
struct AdventureBattlesEntity {
  static constexpr const char* kTable = "AdventureBattles";
  struct Param {
    std::int32_t Level = 0;
    double BaseTargetBattlePower = 0;
    double Slot1Weight = 0;
    bool Slot1IsBoss = false;
    double Slot2Weight = 0;
    bool Slot2IsBoss = false;
    double Slot3Weight = 0;
    bool Slot3IsBoss = false;
    double Slot4Weight = 0;
    bool Slot4IsBoss = false;
    double Slot5Weight = 0;
    bool Slot5IsBoss = false;
    std::int32_t CollectibleRewardTier = 0;
    void Tell(Fields& f) {
      f("Level", Level);
      f("BaseTargetBattlePower", BaseTargetBattlePower);
      f("Slot1Weight", Slot1Weight);
      f("Slot1IsBoss", Slot1IsBoss);
      f("Slot2Weight", Slot2Weight);
      f("Slot2IsBoss", Slot2IsBoss);
      f("Slot3Weight", Slot3Weight);
      f("Slot3IsBoss", Slot3IsBoss);
      f("Slot4Weight", Slot4Weight);
      f("Slot4IsBoss", Slot4IsBoss);
      f("Slot5Weight", Slot5Weight);
      f("Slot5IsBoss", Slot5IsBoss);
      f("CollectibleRewardTier", CollectibleRewardTier);
    }
  };
  std::vector<Param> Params;
};

}  // namespace varnholt
