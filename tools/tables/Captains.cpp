#include "tools/tables/Captains.h"

#include <cmath>

#include "tools/tables/Numbers.h"

namespace varnholt::tables::captains {

double Experience(int level) {
  return level == 1 ? 0 : Nice(20 * std::pow(level - 1, 3) * std::pow(1.12, level - 2));
}

double Ability(const Captain& captain, int level) {
  return Rounded(captain.first + (captain.highest - captain.first) * (level - 1) / (kLevels - 1), 5);
}

}  // namespace varnholt::tables::captains
