/*
 * Runs the mission tables as a small state machine. The constructor joins the tables into
 * missions, lines of missions that follow one another, and a pool of daily ones. Progress comes
 * from the game's own statistics where Count knows one, otherwise from _deeds, which Did fills.
 * Update, to be called often, notes level-ups, draws the daily missions, pays what is finished and
 * opens the next mission of each line.
 */
#include "tools/pace/sketches/Missions.h"

#include <algorithm>
#include <set>

#include "base/random/IRandomRangeProvider.h"
#include "game/balance/DailyMissionsEntity.h"
#include "game/balance/ImportEntityProvider.h"
#include "game/balance/MissionBundleEntity.h"
#include "game/balance/MissionBundleUnlockRequirementsEntity.h"
#include "game/balance/MissionCompletionRequiremetsEntity.h"
#include "game/balance/MissionRewardsEntity.h"
#include "game/chests/ShipPartsChestModel.h"
#include "game/docks/DocksPoolPersistence.h"
#include "game/economy/StatisticsPersistence.h"
#include "game/fleet/ShipModelPool.h"
#include "game/gifts/IRewardProcessor.h"
#include "game/saga/SagaBattlesPersistence.h"
#include "game/shipyard/ShipBlueprintPersistence.h"
#include "game/shipyard/ShipPartExchangeSelectionModel.h"

namespace varnholt::pace::sketches {

// Rows refer to each other by id, and at() throws if a requirement or mission is absent. Tasks
// later point into _lines and _daily, so neither vector may change after this.
Missions::Missions(World& world) : _world(world) {
  const auto& tables = world.Get<ImportEntityProvider>();
  std::map<std::int32_t, MissionRequirementsEntity::Param> requirements;
  for (const auto& row : tables.GetEntity<MissionRequirementsEntity>().Params)
    requirements[row.RequirementId] = row;
  std::map<std::int32_t, Mission> missions;
  for (const auto& row : tables.GetEntity<MissionCompletionRequiremetsEntity>().Params)
    missions[row.MissionId].goal = requirements.at(row.RequirementId);
  for (const auto& row : tables.GetEntity<MissionRewardsEntity>().Params)
    missions[row.MissionId].rewards.push_back({row.RewardType, row.SubType, row.Amount});
  std::map<std::int32_t, std::vector<Mission>> lines;
  for (const auto& row : tables.GetEntity<MissionBundleEntity>().Params)
    lines[row.BundleId].push_back(missions.at(row.MissionId));
  for (const auto& row : tables.GetEntity<MissionBundleUnlockRequirementsEntity>().Params)
    _lines.push_back({requirements.at(row.RequirementId), lines.at(row.MissionBundleId), 0, {}});
  for (const auto& row : tables.GetEntity<DailyMissionsEntity>().Params)
    _daily.push_back(missions.at(row.MissionId));

  // The handlers hold this object's address for as long as the world lives, so it must neither
  // move nor be destroyed while they can still fire.
  world.Get<ShipPartsChestModel>().ChestOpened().Subscribe(world.Life(), [this] { Did(Goal::OpenChests); });
  world.Get<ShipPartExchangeSelectionModel>().OnExchange().Subscribe(
      world.Life(), [this](std::int32_t amount) { Did(Goal::ExchangeCards, amount); });
}

// Gives the running total, not the progress of one mission; Finish subtracts what was there at the
// beginning where that matters.
double Missions::Count(const MissionRequirementsEntity::Param& goal) const {
  const auto& statistics = _world.Get<StatisticsPersistence>();
  switch (goal.RequirementType) {
    case Goal::BattleLevelWon:
      // The current level is the one still to be won.
      return _world.Get<SagaBattlesPersistence>().CurrentLevel().Value() - 1;
    case Goal::DocksOwned:
      return _world.Get<DocksPoolPersistence>().DocksCount().Value();
    case Goal::UnlockShipX:
      return _world.Get<ShipBlueprintPersistence>().UnlockedBlueprints().Contains(goal.SubType);
    case Goal::GoldEarnedLifetime:
      return statistics.GoldEarnedLifetime().Value();
    case Goal::GemsEarnedLifetime:
      return statistics.GemsEarnedLifetime().Value();
    case Goal::GemsSpent:
    case Goal::GemsSpentLifetime:
      return statistics.GemsSpentLifetime().Value();
    case Goal::EnergySpent:
      return statistics.EnergySpentLifetime().Value();
    case Goal::FightXAmountBattles:
      return statistics.BattlesFoughtLifetime().Value();
    case Goal::ReplayXBattles:
      return statistics.BattlesReplayedLifetime().Value();
    case Goal::SailXTimes:
      return statistics.SailTimesLifetime().Value();
    case Goal::BeActiveForXConsecutiveDays:
      return _world.Today();  // none is ever missed
    default: {
      const auto deeds = _deeds.find(goal.RequirementType);
      return deeds == _deeds.end() ? 0 : deeds->second;
    }
  }
}

// States count from the start of the game, everything else from the moment the task began. If 40
// gems were spent before and 100 are now, GemsSpentLifetime stands at 100 but GemsSpent at 60. For
// days in a row the first day counts as well: begun on day 3, a goal of 2 is reached on day 4, as
// 4 - 3 + 1 = 2.
void Missions::Finish(Task& task) const {
  static const std::set states{Goal::DocksOwned,         Goal::UnlockShipX,       Goal::GoldEarnedLifetime,
                               Goal::GemsEarnedLifetime, Goal::GemsSpentLifetime, Goal::BattleLevelWon};
  if (!task.mission) return;
  const auto& goal = task.mission->goal;
  const bool isState = states.contains(goal.RequirementType);
  const double firstDay = goal.RequirementType == Goal::BeActiveForXConsecutiveDays;
  if (Count(goal) - (isState ? 0 : task.begun) + firstDay < goal.RequiredValue) return;
  // The task is emptied before the rewards are processed, so it can't pay twice.
  for (const RewardItem& reward : std::exchange(task.mission, nullptr)->rewards)
    _world.Get<IRewardProcessor>().ProcessReward(reward, true);
}

bool Missions::Want(Goal what) const {
  const auto asks = [what](const Task& task) {
    return task.mission && task.mission->goal.RequirementType == what;
  };
  return std::ranges::any_of(_today, asks) ||
         std::ranges::any_of(_lines, [&](const Line& line) { return asks(line.task); });
}

void Missions::Update() {
  // Looks at most every five seconds of game time.
  if (_world.Now() < _updated + 5) return;
  _updated = _world.Now();
  for (const auto& ship : _world.Get<ShipModelPool>().ShipModels()) {
    const std::int32_t level = ship->Level.Level().Value();
    // A ship seen for the first time is stored with its present level and adds 0. One that was
    // known at 3 and is now at 5 adds 2.
    std::int32_t& known = _levels.emplace(ship->Id(), level).first->second;
    Did(Goal::LevelUpShips, level - std::exchange(known, level));
  }
  // Until the first saga level is won no mission begins, but level-ups are already counted above.
  if (_world.Get<SagaBattlesPersistence>().CurrentLevel().Value() == 1) return;
  // Set, not added, since this runs on every update.
  _deeds[Goal::CompleteBattleTutorial] = 1;
  DrawDailyOnes();
  for (Task& task : _today) Finish(task);
  for (Line& line : _lines) {
    Finish(line.task);
    // A line that has begun stays open without another look at its unlock goal. The next mission
    // starts in the same pass in which the last one paid, but is itself checked on the next
    // update.
    const bool isOpen = line.next > 0 || Count(line.unlock) >= line.unlock.RequiredValue;
    if (isOpen && !line.task.mission && line.next < line.missions.size())
      line.task = Begin(line.missions[line.next++]);
  }
}

// Three kinds of things to do, none of them twice in a row.
void Missions::DrawDailyOnes() {
  // Runs once a day, and replaces yesterday's tasks even if they aren't finished.
  if (std::exchange(_day, _world.Today()) == _world.Today()) return;
  std::vector<const Mission*> free;
  // Yesterday's three are left out and each drawn one is erased, so the table needs at least six
  // missions for every draw to find one.
  for (const Mission& mission : _daily)
    if (std::ranges::find(_yesterday, &mission) == _yesterday.end()) free.push_back(&mission);
  for (std::size_t i = 0; i < _today.size(); ++i) {
    const auto drawn =
        free.begin() + _world.Get<IRandomRangeProvider>().Range(0, static_cast<std::int32_t>(free.size()));
    _today[i] = Begin(*(_yesterday[i] = *drawn));
    free.erase(drawn);
  }
}

}  // namespace varnholt::pace::sketches
