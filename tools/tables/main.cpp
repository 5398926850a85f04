// Writes the game's balance tables: tables FOLDER
#include <exception>
#include <fmt/format.h>

#include "tools/tables/Battles.h"
#include "tools/tables/Captains.h"
#include "tools/tables/Chests.h"
#include "tools/tables/Docks.h"
#include "tools/tables/Missions.h"
#include "tools/tables/Sheet.h"
#include "tools/tables/Ships.h"

namespace varnholt::tables {
namespace {

using Folder = std::filesystem::path;

void WriteShips(const Folder& folder) {
  const Ships ships;
  Sheet types(
      "shipType,buyCost,name,size,enabledForBattleGeneration,sailTimeInSeconds,"
      "CardExchangeRateToNextShipType");
  Sheet levels(
      "shipId,level,upgradeCost,milestone,speed,capacity,battlePower,tankFactor,attackFrequency,enemyOnly");
  for (int type = 1; type <= Ships::kTypes; ++type) {
    types.Row(type, Ships::Parts(type), Ships::kNames[type - 1], Ships::Size(type), 1, Ships::Trip(type), 3);
    for (int level = 1; level <= Ships::kLevels; ++level)
      levels.Row(type, level, ships.UpgradeCost(type, level), int(level % 5 == 0), Ships::Speed(level),
                 ships.Cargo(type, level), ships.Power(type, level), Ships::TankFactor(type),
                 Ships::AttackPeriod(type), 0);
  }
  for (int type = 1; type <= int(Ships::kWeak.size()); ++type)
    levels.Row(type, 0, 0, 0, 1, 1, Ships::kWeak[type - 1], Ships::TankFactor(type),
               Ships::AttackPeriod(type), 1);
  types.Write(folder / "ShipTypes.csv");
  levels.Write(folder / "ShipLevels.csv");

  Sheet docks("DockId,Cost,Size");
  for (int dock = 0; dock < int(kDockSizes.size()); ++dock) docks.Row(dock, DockCost(dock), kDockSizes[dock]);
  docks.Write(folder / "DocksData.csv");
}

constexpr const char* kSlots =
    "Slot1Weight,Slot1IsBoss,Slot2Weight,Slot2IsBoss,Slot3Weight,Slot3IsBoss,Slot4Weight,Slot4IsBoss,"
    "Slot5Weight,"
    "Slot5IsBoss";

// Weights and boss marks of the five enemies; the last one is the boss.
std::string Slots(const Battles::Weights& w, bool boss) {
  return fmt::format("{},0,{},0,{},0,{},0,{},{}", w[0], w[1], w[2], w[3], w[4], int(boss));
}

void WriteRewards(const Folder& file, int levels, std::vector<Reward> (*rewards)(int level)) {
  Sheet sheet("BattleLevel,ItemId,SubType,Amount");
  for (int level = 1; level <= levels; ++level)
    for (const Reward& r : rewards(level)) sheet.Row(level, r.item, r.subType, r.amount);
  sheet.Write(file);
}

void WriteBattles(const Folder& folder) {
  Sheet saga(fmt::format("Level,PlayerShipAmount,TargetBattlePower,{}", kSlots));
  for (int level = 1; level <= Battles::kSagaLevels; ++level)
    saga.Row(level, Battles::PlayerShips(level), Battles::TargetPower(level),
             Slots(Battles::EnemyWeights(level), Battles::IsBoss(level)));
  saga.Write(folder / "SagaBattleLevels.csv");
  WriteRewards(folder / "SagaBattleRewards.csv", Battles::kSagaLevels, Battles::FirstWin);
  WriteRewards(folder / "SagaBattleRewardsReplay.csv", Battles::kSagaLevels, Battles::Replay);

  const int last = int(Battles::kAdventure.size());
  Sheet adventure(fmt::format("Level,BaseTargetBattlePower,{},CollectibleRewardTier", kSlots));
  for (int level = 1; level <= last; ++level)
    adventure.Row(level, Battles::AdventurePower(level),
                  Slots(Battles::EnemyWeights(level % 5 ? 1 : 5), level % 5 == 0),
                  level < 4   ? 1
                  : level < 7 ? 2
                              : 3);
  adventure.Write(folder / "AdventureBattles.csv");
  WriteRewards(folder / "AdventureBattleRewards.csv", last, Battles::AdventureWin);

  Sheet evolutions("ValidBeforeEvolutions,DifficultyScale");
  evolutions.Row(15, 1.2);
  evolutions.Row(50, 1.12);
  evolutions.Row(120, 1.08);
  evolutions.Write(folder / "AdventureBattleEvolutions.csv");

  Sheet collectibles("Type,Tier1,Tier2,Tier3,Chance");
  collectibles.Row(1, .2, .3, .45, 20);
  collectibles.Row(2, .05, .08, .12, 12);
  collectibles.Row(3, 0, 0, 0, 0);
  for (const int type : {4, 5, 6}) collectibles.Row(type, .02, .03, .05, 8);
  for (const int type : {7, 8, 9}) collectibles.Row(type, .1, .15, .25, 15);
  collectibles.Write(folder / "AdventureBonusCollectibles.csv");
}

void WriteCaptains(const Folder& folder) {
  Sheet all("CaptainId,Name,FlavorTextLocaKey,AbilityType,Duration");
  Sheet levels("CaptainId,Level,ExperienceNeeded,AbilityValue");
  Sheet stars("CaptainId,Stars,CardCost,LevelCap,AbilityMultiplier");
  Sheet chances("GatchaId,CaptainId,Weight");
  for (const Captain& c : captains::kAll) {
    all.Row(c.id, c.name, fmt::format("Captain_{}_FlavorText", c.id), c.ability, c.seconds);
    for (int level = 1; level <= captains::kLevels; ++level)
      levels.Row(c.id, level, captains::Experience(level), captains::Ability(c, level));
    for (int star = 1; star <= int(c.stars.size()); ++star)
      stars.Row(c.id, star, captains::kStarCards[star - 1], captains::kStarLevels[star - 1],
                c.stars[star - 1]);
    chances.Row(1, c.id, c.drawWeight);
  }
  Sheet draws("GatchaId,GatchaLocaKey,Cost");
  draws.Row(1, "CaptainDraw", captains::kDrawCost);
  all.Write(folder / "Captains.csv");
  levels.Write(folder / "CaptainLevels.csv");
  stars.Write(folder / "CaptainStars.csv");
  chances.Write(folder / "CaptainGatchaChances.csv");
  draws.Write(folder / "CaptainGatchaIdentifier.csv");
}

void WriteChests(const Folder& folder) {
  Sheet chests("ChestID,PartsInChest,UniqueShipParts,SuperCashCost,PurchasableInShop,ChestName");
  Sheet loot("ChestID,ShipType,Weight");
  for (const Chest& chest : kChests) {
    chests.Row(chest.id, chest.parts, chest.types, chest.gems, int(chest.gems > 0), chest.name);
    if (chest.only) {
      loot.Row(chest.id, chest.only, 1);
    } else {
      for (int type = 1; type <= Ships::kTypes; ++type) loot.Row(chest.id, type, chest.Weight(type));
    }
  }
  chests.Write(folder / "ShipPartsChestIdentifier.csv");
  loot.Write(folder / "ShipPartsChestLootTable.csv");
}

void WriteMissions(const Folder& folder) {
  constexpr int kAlways = 1, kAfterFirstBattle = 2;  // requirements that all share
  Sheet missions("MissionId,AutoClaim"), rewards("MissionId,RewardType,SubType,Amount");
  Sheet requirements("RequirementId,RequirementType,SubType,RequiredValue");
  Sheet bundles("BundleId,MissionId"), daily("MissionId");
  Sheet bundleUnlocks("MissionBundleUnlockRequirementId,MissionBundleId,RequirementId");
  Sheet unlocks("MissionUnlockRequirementId,MissionId,RequirementId");
  Sheet completions("MissionCompletionRequirementId,MissionId,RequirementId");
  requirements.Row(kAlways, int(Watch::Nothing), 0, 1);
  requirements.Row(kAfterFirstBattle, int(Watch::BattleTutorial), 0, 1);
  int last = 0;
  for (const Mission& m : AllMissions()) {
    missions.Row(m.id, 0);
    rewards.Row(m.id, int(m.reward.kind), m.reward.subType, m.reward.amount);
    requirements.Row(m.id, int(m.watch), 0, m.goal);
    unlocks.Row(m.id, m.id, kAlways);
    completions.Row(m.id, m.id, m.id);
    if (m.bundle) {
      bundles.Row(m.bundle, m.id);
    } else {
      daily.Row(m.id);
    }
    if (m.bundle && m.bundle != last) bundleUnlocks.Row(m.bundle, m.bundle, kAfterFirstBattle);
    last = m.bundle;
  }
  missions.Write(folder / "Missions.csv");
  rewards.Write(folder / "MissionRewards.csv");
  requirements.Write(folder / "MissionRequirements.csv");
  bundles.Write(folder / "MissionBundle.csv");
  daily.Write(folder / "DailyMissions.csv");
  bundleUnlocks.Write(folder / "MissionBundleUnlockRequirements.csv");
  unlocks.Write(folder / "MissionUnlockRequirements.csv");
  completions.Write(folder / "MissionCompletionRequiremets.csv");
}

}  // namespace
}  // namespace varnholt::tables

int main(int count, char** arguments) {
  using namespace varnholt::tables;
  if (count != 2) {
    fmt::print(stderr, "Usage: tables FOLDER\n");
    return 2;
  }
  try {
    const std::filesystem::path folder = arguments[1];
    std::filesystem::create_directories(folder);
    WriteShips(folder);
    WriteBattles(folder);
    WriteCaptains(folder);
    WriteChests(folder);
    WriteMissions(folder);
  } catch (const std::exception& error) {
    fmt::print(stderr, "The tables could not be written: {}\n", error.what());
    return 1;
  }
}
