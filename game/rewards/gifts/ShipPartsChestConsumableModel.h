#pragma once
#include <stdexcept>

#include "base/container/Factory.h"
#include "game/rewards/chests/ShipPartsChestModel.h"
#include "game/rewards/gifts/IConsumableModel.h"

namespace varnholt {

// A chest of ship parts: whoever gets it opens it.
class ShipPartsChestConsumableModel final : public IConsumableModel {
 public:
  using Factory = varnholt::Factory<ShipPartsChestConsumableModel(std::int32_t itemId)>;
  ShipPartsChestConsumableModel(std::int32_t itemId, const ShipPartsGatchaData& chestTable,
                                ShipPartsChestModel& chests)
      : _itemId(itemId), _shipPartsAmount(chestTable.ShipPartsAmount(itemId)), _chests(chests) {}

  std::int32_t ItemId() const override { return _itemId; }
  void Activate(std::int32_t amount) override {
    if (amount < 0) throw std::out_of_range("Nobody can open less than no chest");
    while (amount-- > 0) _chests.GiveChest(_itemId);
  }

  std::int32_t ShipPartsAmount() const { return _shipPartsAmount; }

 private:
  const std::int32_t _itemId, _shipPartsAmount;
  ShipPartsChestModel& _chests;
};

}  // namespace varnholt
