#pragma once
#include <memory>
#include <string_view>

#include "game/fleet/ShipModel.h"

namespace varnholt {

// All ships of the player's, sailing or not.
class ShipModelPool {
 public:
  using Ship = std::shared_ptr<ShipModel>;
  ShipModelPool(IDisposer& life, const ShipsPoolPersistence& fleet, const ShipModel::Factory& make);

  ShipModel* GetShipModel(std::string_view id) const;  // null when there is none
  const ReactiveCollection<Ship>& ShipModels() const { return _ships; }

 private:
  ReactiveCollection<Ship> _ships;
};

}  // namespace varnholt
