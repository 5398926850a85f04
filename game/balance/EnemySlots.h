#pragma once
#include "base/records/Fields.h"

namespace varnholt {

// How the enemies of a battle share its power, slot by slot: a part of its row in either mode's table.
struct EnemySlots {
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
  void TellSlots(Fields& f) {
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

}  // namespace varnholt
