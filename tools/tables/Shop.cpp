#include "game/balance/BoostsBundlesConfig.h"
#include "game/balance/CaptainCashBundlesConfig.h"
#include "game/balance/EnergyBundlesConfig.h"
#include "game/balance/InstantCashBundlesConfig.h"
#include "game/balance/RewardType.h"
#include "game/balance/RewardsSpriteConfig.h"
#include "game/balance/ShipPartsChestBundlesConfig.h"
#include "tools/tables/Gifts.h"
#include "tools/tables/Output.h"

namespace varnholt::tables {

// What is sold for gems, and how it looks where it is won.
void WriteShop(const Output& output) {
  output.Config(InstantCashBundlesConfig{
      .Packages = {{kOneHour, 3600, 10, "gold_1"},  // always within reach
                   {kFourHours, 4 * 3600, 35, "gold_2"},
                   {kSixteenHours, 16 * 3600, 120, "gold_3"},
                   {kTwoHours, 2 * 3600, 0, "gold_1"},
                   {kThreeHours, 3 * 3600, 0, "gold_2"},
                   {kHalfAnHour, 1800, 0, "gold_1"}},
      // Less than the first ship that sails by herself brings, so that she never lowers it
      .DefaultInstantCashProduction = 1});
  // They stand behind the pack for money, which is larger still.
  output.Config(EnergyBundlesConfig{
      {{"Large energy", 2001, 50, 45, "energy_2"}, {"Small energy", 2000, 15, 15, "energy_1"}}});
  // One draw, five draws: six days of gems, so patience is the better deal.
  output.Config(CaptainCashBundlesConfig{{{"Few captain coins", 2100, 200, 80, "captain_coins_1"},
                                          {"Many captain coins", 2101, 1000, 350, "captain_coins_2"}}});
  // Better than gold for whoever plays now
  output.Config(BoostsBundlesConfig{{{4001, 2, 1800, 20, "tailwind_1"},
                                     {4002, 2, 14400, 60, "tailwind_2"},
                                     {4003, 3, 3600, 60, "tailwind_3"}}});
  output.Config(ShipPartsChestBundlesConfig{
      {{kSmallChest, "parts_chest_3000"}, {kChest, "parts_chest_3001"}, {kLargeChest, "parts_chest_3002"}}});
  output.Config(RewardsSpriteConfig{{{RewardType::SoftCurrency, "icon_coin"},
                                     {RewardType::PremiumCurrency, "icon_gem"},
                                     {RewardType::Energy, "icon_energy"},
                                     {RewardType::Boost, "icon_boost"},
                                     {RewardType::CaptainCash, "icon_captain_coin"},
                                     {RewardType::BlueprintsConsumable, "icon_blueprint"}}});
}

}  // namespace varnholt::tables
