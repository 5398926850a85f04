#include "tools/draw/Ships.h"

#include <algorithm>

#include "tools/draw/Sailer.h"

namespace varnholt::draw {

std::vector<Ship> AllShips() {
  std::vector<Ship> ships = AllSailers();
  for (const Ship& ship : {Skiff(), Tug(), Galleon(), Freighter()}) ships.push_back(ship);
  return ships;
}

void FarToNear(const Pose& p, std::vector<std::function<void()>> fromStern) {
  if (!p.Sees(1, 0)) std::reverse(fromStern.begin(), fromStern.end());
  for (auto& part : fromStern) part();
}

}  // namespace varnholt::draw
