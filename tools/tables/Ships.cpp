#include "tools/tables/Ships.h"

#include <cmath>
#include <set>

#include "tools/tables/Numbers.h"

namespace varnholt::tables {
namespace {

constexpr double kFirstCargo = 5;
constexpr double kTypeGrowth = 4.6;  // income from type to type
constexpr double kLevelJump = 1.25;  // every fifth level is a jump that one sees

// An upgrade costs so many seconds of that ship's own work: the first ones come quickly, later types want
// patience.
double UpgradeSeconds(int type, int level) {
  return 9 * std::pow(type, 1.6) * std::pow(level - 1, 0.4) * std::pow(1.025, level - 2);
}

}  // namespace

int Ships::Trip(int type) { return 9 * (1 << 2 * (Size(type) - 1)) * (1 << (type - 1) / 4); }

double Ships::Speed(int level) { return 1 + 0.05 * std::max(0, (level - 10) / 20); }

double Ships::TankFactor(int type) { return std::array{0.8, 0.95, 1.1, 1.3}[Size(type) - 1]; }

double Ships::AttackPeriod(int type) { return std::array{1.2, 1.5, 2.0, 2.6}[Size(type) - 1]; }

Ships::Ships() {
  // Enemies are found by their power: no two may be equal.
  std::set<double> taken(kWeak.begin(), kWeak.end());
  for (int type = 1; type <= kTypes; ++type) {
    const double scale = kFirstCargo * std::pow(kTypeGrowth, type - 1) * Trip(type) / Trip(1);
    for (int level = 1; level <= kLevels; ++level) {
      _cargo[type][level] = Nice(scale * level * std::pow(kLevelJump, level / 5));
      if (level > 1)
        _cost[type][level] = Nice(_cargo[type][level - 1] / Trip(type) * UpgradeSeconds(type, level));
      double power = Rounded(20 * std::pow(1.68, type - 1) * std::pow(1.036, level - 1), 4);
      while (!taken.insert(power).second) power = Rounded(power * 1.0002, 5);
      _power[type][level] = power;
    }
  }
}

}  // namespace varnholt::tables
