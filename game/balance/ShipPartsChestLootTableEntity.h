/*
 * Carries the rows of the ShipPartsChestLootTable table, each giving one ship type a weight in one
 * chest. A chest with several types has several rows, which ShipPartsGatchaData gathers by
 * ChestID.
 */
#pragma once
#include <cstdint>
#include <vector>

#include "base/records/Fields.h"

namespace varnholt {

// Which parts a chest can hold.
struct ShipPartsChestLootTableEntity {
  static constexpr const char* kTable = "ShipPartsChestLootTable";
  struct Param {
    std::int32_t ChestID = 0;
    std::int32_t ShipType = 0;
    std::int32_t Weight = 0;
    void Tell(Fields& f) {
      f("ChestID", ChestID);
      f("ShipType", ShipType);
      f("Weight", Weight);
    }
  };
  std::vector<Param> Params;
};

}  // namespace varnholt
