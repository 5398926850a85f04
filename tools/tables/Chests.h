#pragma once
#include <array>
#include <cmath>

#include "tools/tables/Ships.h"

namespace varnholt::tables {

struct Chest {
  int id, parts, types;
  double favour;  // how much likelier each type is than the one before; 0: the chest holds `only`
  int only;
  int gems;  // 0: not for sale
  const char* name;
  int Weight(int type) const { return static_cast<int>(std::nearbyint(10 * std::pow(favour, type - 1))); }
};

// The two gifts build the second and the third ship, whatever else the player has done.
inline const std::array<Chest, 8> kChests{{
    {3000, 10, 2, 1.5, 0, 30, "Small chest"},
    {3001, 25, 3, 1.5, 0, 60, "Chest"},
    {3002, 70, 4, 1.5, 0, 150, "Large chest"},
    {3100, 2 * Ships::Parts(2), 1, 0, 2, 0, "Gift for the third dock"},
    {3101, 8, 2, 1.5, 0, 0, "Battle chest"},
    {3102, 20, 3, 1.5, 0, 0, "Boss chest"},
    {3103, 40, 2, 3.0, 0, 0, "Blueprint chest"},
    {3104, Ships::Parts(1), 1, 0, 1, 0, "Gift for the second dock"},
}};

}  // namespace varnholt::tables
