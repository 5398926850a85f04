#pragma once
#include "base/container/Factory.h"
#include "game/balance/EnergyBundlesConfig.h"
#include "game/economy/EnergyPersistence.h"
#include "game/rewards/gifts/IConsumableModel.h"

namespace varnholt {

// Energy out of the shop, one package at a time.
class EnergyConsumableModel final : public IConsumableModel {
 public:
  using Factory = varnholt::Factory<EnergyConsumableModel(std::int32_t itemId)>;
  EnergyConsumableModel(std::int32_t itemId, const EnergyBundlesConfig& energyPacks,
                        EnergyPersistence& energy)
      : _itemId(itemId), _energyAmount(energyPacks.GetPackage(itemId).EnergyAmount), _energy(energy) {}

  std::int32_t ItemId() const override { return _itemId; }
  void Activate(std::int32_t) override { _energy.Add(_energyAmount); }

  double EnergyAmount() const { return _energyAmount; }

 private:
  const std::int32_t _itemId;
  const double _energyAmount;
  EnergyPersistence& _energy;
};

}  // namespace varnholt
