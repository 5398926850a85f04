#pragma once
#include <memory>
#include <stdexcept>
#include <string>
#include <vector>

#include "game/fleet/ShipModel.h"
#include "game/fleet/ShipsPoolPersistence.h"

namespace varnholt {

// All ships of the player's, sailing or not.
class ShipModelPool {
 public:
  ShipModelPool(ShipsPoolPersistence& ships, const ShipModel::Factory& make) {
    for (const auto& ship : ships.ShipPool()) _ships.push_back(make(*ship));
  }
  const std::vector<std::shared_ptr<ShipModel>>& ShipModels() const { return _ships; }

 private:
  std::vector<std::shared_ptr<ShipModel>> _ships;
};

}  // namespace varnholt
