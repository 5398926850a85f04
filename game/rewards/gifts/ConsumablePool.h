#pragma once
#include <map>
#include <memory>

#include "game/fleet/ShipsData.h"
#include "game/rewards/gifts/BlueprintConsumableModel.h"
#include "game/rewards/gifts/CaptainCashConsumableModel.h"
#include "game/rewards/gifts/EnergyConsumableModel.h"
#include "game/rewards/gifts/InstantCashConsumableModel.h"
#include "game/rewards/gifts/ShipPartsChestConsumableModel.h"

namespace varnholt {

enum class ConsumableType : std::int32_t {
  InstantCash = 10,
  ShipPartsChests = 100,
  Blueprints = 200,
  Energy = 300,
  CaptainCash = 400
};

// Everything that works as soon as the player has it, by its kind and its id. Asking for what no table knows
// throws.
class ConsumablePool {
 public:
  struct Surroundings {
    const InstantCashBundlesConfig& CashPacks;
    const ShipPartsGatchaData& ChestTable;
    const ShipsData& ShipTable;
    const EnergyBundlesConfig& EnergyPacks;
    const CaptainCashBundlesConfig& CaptainCashPacks;
    const InstantCashConsumableModel::Factory& MakeInstantCash;
    const ShipPartsChestConsumableModel::Factory& MakeChest;
    const BlueprintConsumableModel::Factory& MakeBlueprint;
    const EnergyConsumableModel::Factory& MakeEnergy;
    const CaptainCashConsumableModel::Factory& MakeCaptainCash;
  };
  explicit ConsumablePool(const Surroundings& around);

  IConsumableModel& GetConsumable(ConsumableType type, std::int32_t itemId) const;
  InstantCashConsumableModel& GetInstantCashConsumable(std::int32_t itemId) const {
    return Of(_instantCash, itemId);
  }
  ShipPartsChestConsumableModel& GetShipPartsChestConsumable(std::int32_t itemId) const {
    return Of(_chests, itemId);
  }
  BlueprintConsumableModel& GetBlueprintConsumable(std::int32_t itemId) const {
    return Of(_blueprints, itemId);
  }
  EnergyConsumableModel& GetEnergyConsumable(std::int32_t itemId) const { return Of(_energy, itemId); }
  CaptainCashConsumableModel& GetCaptainCashConsumable(std::int32_t itemId) const {
    return Of(_captainCash, itemId);
  }

 private:
  template <class T>
  using Models = std::map<std::int32_t, std::shared_ptr<T>>;
  template <class T>
  static T& Of(const Models<T>& models, std::int32_t itemId) {
    const auto model = models.find(itemId);
    if (model == models.end()) throw std::out_of_range("No consumable has the id " + std::to_string(itemId));
    return *model->second;
  }

  Models<InstantCashConsumableModel> _instantCash;
  Models<ShipPartsChestConsumableModel> _chests;
  Models<BlueprintConsumableModel> _blueprints;
  Models<EnergyConsumableModel> _energy;
  Models<CaptainCashConsumableModel> _captainCash;
};

}  // namespace varnholt
