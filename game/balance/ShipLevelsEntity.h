/*
 * Carries the rows of the ShipLevels table as plain values, each for one shipId at one level. Tell
 * pairs every member with the name that Fields knows it by, and members start at zero or false
 * until something fills them.
 */
#pragma once
#include <cstdint>
#include <vector>

#include "base/records/Fields.h"

namespace varnholt {

// What a ship of a type carries, costs and can take at each level.
struct ShipLevelsEntity {
  static constexpr const char* kTable = "ShipLevels";
  struct Param {
    std::int32_t shipId = 0;
    std::int32_t level = 0;
    double upgradeCost = 0;
    bool milestone = false;
    double speed = 0;
    double capacity = 0;
    double battlePower = 0;
    double tankFactor = 0;
    double attackFrequency = 0;
    bool enemyOnly = false;
    // A new member needs a line here as well, or Fields never learns of it. The quoted names are
    // independent of the members', so renaming a member alone leaves the table's column as it was.
    void Tell(Fields& f) {
      f("shipId", shipId);
      f("level", level);
      f("upgradeCost", upgradeCost);
      f("milestone", milestone);
      f("speed", speed);
      f("capacity", capacity);
      f("battlePower", battlePower);
      f("tankFactor", tankFactor);
      f("attackFrequency", attackFrequency);
      f("enemyOnly", enemyOnly);
    }
  };
  std::vector<Param> Params;
};

}  // namespace varnholt
