#include "tools/draw/Ships.h"

#include <algorithm>

namespace varnholt::draw {

std::vector<Ship> AllShips() { return {Skiff(), Tug(), Galleon(), Freighter()}; }

void FarToNear(const Pose& p, std::vector<std::function<void()>> fromStern) {
  if (!p.Sees(1, 0)) std::reverse(fromStern.begin(), fromStern.end());
  for (auto& part : fromStern) part();
}

}  // namespace varnholt::draw
