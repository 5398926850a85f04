#pragma once
#include "base/container/Factory.h"
#include "game/fleet/shipyard/ShipBlueprintPersistence.h"
#include "game/rewards/gifts/IConsumableModel.h"

namespace varnholt {

// The plans of a type of ship, which is the item's id. Nobody needs them twice.
class BlueprintConsumableModel final : public IConsumableModel {
 public:
  using Factory = varnholt::Factory<BlueprintConsumableModel(std::int32_t itemId)>;
  BlueprintConsumableModel(std::int32_t itemId, ShipBlueprintPersistence& blueprints)
      : _itemId(itemId), _blueprints(blueprints) {}

  std::int32_t ItemId() const override { return _itemId; }
  void Activate(std::int32_t) override { _blueprints.AddBlueprint(_itemId); }

 private:
  const std::int32_t _itemId;
  ShipBlueprintPersistence& _blueprints;
};

}  // namespace varnholt
