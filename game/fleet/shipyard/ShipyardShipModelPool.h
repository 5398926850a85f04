#pragma once
#include <algorithm>
#include <memory>
#include <vector>

#include "game/fleet/shipyard/ShipyardShipModel.h"

namespace varnholt {

// All types of ship there are, in the order in which their plans come.
class ShipyardShipModelPool {
 public:
  ShipyardShipModelPool(const ShipsData& shipTable, const SagaBattlesData& sagaTable,
                        const ShipyardShipModel::Factory& make) {
    for (const std::int32_t type : shipTable.ShipTypesAvailable()) _models.push_back(make(type));
    std::ranges::stable_sort(_models, {}, [&sagaTable](const auto& model) {
      return sagaTable.GetBlueprintUnlockPoint(model->ShipType());
    });
  }
  const std::vector<std::shared_ptr<ShipyardShipModel>>& ShipItemModels() const { return _models; }

 private:
  std::vector<std::shared_ptr<ShipyardShipModel>> _models;
};

}  // namespace varnholt
