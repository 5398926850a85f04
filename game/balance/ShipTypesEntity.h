/*
 * Carries the rows of the ShipTypes table as plain values, one ship type to a row. Tell gives
 * Fields the name and the member of each column, and a member that is not filled keeps its zero,
 * false or empty default.
 */
#pragma once
#include <cstdint>
#include <string>
#include <vector>

#include "base/records/Fields.h"

namespace varnholt {

// The types of ship and what building one takes.
struct ShipTypesEntity {
  static constexpr const char* kTable = "ShipTypes";
  struct Param {
    std::int32_t shipType = 0;
    std::int32_t buyCost = 0;
    std::string name;
    std::int32_t size = 0;
    bool enabledForBattleGeneration = false;
    std::int64_t sailTimeInSeconds = 0;
    std::int32_t CardExchangeRateToNextShipType = 0;
    // The spelling of these names counts, capitals included: CardExchangeRateToNextShipType begins
    // with one while the others do not.
    void Tell(Fields& f) {
      f("shipType", shipType);
      f("buyCost", buyCost);
      f("name", name);
      f("size", size);
      f("enabledForBattleGeneration", enabledForBattleGeneration);
      f("sailTimeInSeconds", sailTimeInSeconds);
      f("CardExchangeRateToNextShipType", CardExchangeRateToNextShipType);
    }
  };
  std::vector<Param> Params;
};

}  // namespace varnholt
