#pragma once
#include <cstdint>
#include <vector>

#include "base/records/Fields.h"

namespace varnholt {

// How strong the enemies of each saga level are.
struct SagaBattleLevelsEntity {
  static constexpr const char* kTable = "SagaBattleLevels";
  struct Param {
    std::int32_t Level = 0;
    std::int32_t PlayerShipAmount = 0;
    double TargetBattlePower = 0;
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
    void Tell(Fields& f) {
      f("Level", Level);
      f("PlayerShipAmount", PlayerShipAmount);
      f("TargetBattlePower", TargetBattlePower);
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
    }
  };
  std::vector<Param> Params;
};

}  // namespace varnholt
