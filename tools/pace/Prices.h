#pragma once
#include <cstdint>
#include <vector>

#include "game/fleet/ShipsData.h"

namespace varnholt::pace {

// What a ship's levels cost in all and bring in, so that a buyer can compare plans.
class Prices {
 public:
  explicit Prices(const ShipsData& shipTable) : _types(shipTable.ShipTypesAvailable().size() + 1) {
    for (const std::int32_t type : shipTable.ShipTypesAvailable()) {
      Type& t = _types[static_cast<std::size_t>(type)];
      for (std::int32_t level = 1; level <= shipTable.GetMaxLevel(type); ++level) {
        t.until.push_back(t.until.back() + (level > 1 ? shipTable.GetUpgradeCost(type, level) : 0));
        t.income.push_back(shipTable.GetCapacity(type, level) / shipTable.GetSailTimeDuration(type, level));
      }
    }
  }
  double Upgrades(std::int32_t type, std::int32_t from, std::int32_t to) const {
    return Of(type).until[static_cast<std::size_t>(to)] - Of(type).until[static_cast<std::size_t>(from)];
  }
  double Income(std::int32_t type, std::int32_t level) const {  // a second
    return Of(type).income[static_cast<std::size_t>(level)];
  }
  // A ship that needs taps earns less than it could.
  double Worth(std::int32_t type, std::int32_t level) const {
    return Income(type, level) * (level < ShipsData::RouteAutomationUnlocksAtLevel ? 0.6 : 1);
  }

 private:
  struct Type {
    std::vector<double> until{0}, income{0};  // by level
  };
  const Type& Of(std::int32_t type) const { return _types[static_cast<std::size_t>(type)]; }
  std::vector<Type> _types;
};

}  // namespace varnholt::pace
