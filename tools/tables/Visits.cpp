#include "game/balance/ConsecutiveAdConfig.h"
#include "game/balance/DailyRewardsConfig.h"
#include "game/balance/EnergyConfig.h"
#include "game/balance/RandomLootConfig.h"
#include "tools/tables/Gifts.h"
#include "tools/tables/Output.h"

namespace varnholt::tables {

// What waits for whoever comes back.
void WriteVisits(const Output& output) {
  // Three battles, about two minutes: also the shortest visit can use a full load. It is back after three
  // hours, between two visits and never while sleeping.
  output.Config(EnergyConfig{.CapAmount = 15,
                             .RechargeAmount = 1,
                             .RechargeTimeInSeconds = 720,
                             // Two more battles an hour, offered only when there is none left
                             .AdEnergyAmount = 10,
                             .AdInterval = 600,
                             .MaxAmmoForAdToBeShown = 4,
                             .EnergyAdRewardSprite = "energy_2"});

  // There is always one to tap; the second rewards staying for a while.
  output.Config(RandomLootConfig{{{"loot_coins", 10, 50}, {"loot_pouch", 45, 300}}});

  // Each day is a different pleasure, the chest comes at the end; a day missed is only put off.
  DailyRewardsConfig calendar;
  for (const RewardItem& gift :
       {Open(kSmallChest), Gems(15), Gold(kTwoHours), Energy(15), Gems(20), Gold(kThreeHours), Open(kChest)})
    calendar.DailyRewards.push_back({.Day = calendar.MaxRewardDays() + 1,
                                     .RewardType = gift.RewardType,
                                     .SubItem = gift.SubType,
                                     .Amount = static_cast<std::int32_t>(gift.Amount)});
  output.Config(calendar);

  output.Config(ConsecutiveAdConfig{{{2, 5}, {5, 10}, {9, 15}}});  // videos of a day, and gems for them
}

}  // namespace varnholt::tables
