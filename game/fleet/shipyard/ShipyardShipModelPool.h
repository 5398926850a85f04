#pragma once
#include <algorithm>
#include <memory>
#include <vector>

#include "game/fleet/shipyard/ShipyardShipModel.h"

namespace varnholt {

// All types of ship there are, in the order in which their plans come.
class ShipyardShipModelPool {
 public:
  ShipyardShipModelPool(const ShipsData& data, const SagaBattlesData& saga,
                        const ShipyardShipModel::Factory& make) {
    for (const std::int32_t type : data.ShipTypesAvailable()) _models.push_back(make(type));
    std::ranges::stable_sort(
        _models, {}, [&saga](const auto& model) { return saga.GetBlueprintUnlockPoint(model->ShipType()); });
  }
  const std::vector<std::shared_ptr<ShipyardShipModel>>& ShipItemModels() const { return _models; }

 private:
  std::vector<std::shared_ptr<ShipyardShipModel>> _models;
};

}  // namespace varnholt
