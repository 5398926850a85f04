#include "game/rewards/gifts/ConsumablePool.h"

namespace varnholt {

ConsumablePool::ConsumablePool(const Surroundings& around) {
  for (const auto& package : around.CashPacks.Packages)
    _instantCash.emplace(package.ConsumableId, around.MakeInstantCash(package.ConsumableId));
  for (const std::int32_t chest : around.ChestTable.AllChestIds())
    _chests.emplace(chest, around.MakeChest(chest));
  for (const std::int32_t type : around.ShipTable.ShipTypesAvailable())
    _blueprints.emplace(type, around.MakeBlueprint(type));
  for (const auto& package : around.EnergyPacks.Packages)
    _energy.emplace(package.ConsumableId, around.MakeEnergy(package.ConsumableId));
  for (const auto& package : around.CaptainCashPacks.Packages)
    _captainCash.emplace(package.ConsumableId, around.MakeCaptainCash(package.ConsumableId));
}

IConsumableModel& ConsumablePool::GetConsumable(ConsumableType type, std::int32_t itemId) const {
  switch (type) {
    case ConsumableType::InstantCash:
      return GetInstantCashConsumable(itemId);
    case ConsumableType::ShipPartsChests:
      return GetShipPartsChestConsumable(itemId);
    case ConsumableType::Blueprints:
      return GetBlueprintConsumable(itemId);
    case ConsumableType::Energy:
      return GetEnergyConsumable(itemId);
    case ConsumableType::CaptainCash:
      return GetCaptainCashConsumable(itemId);
  }
  throw std::out_of_range("There is no such type of consumable");
}

}  // namespace varnholt
