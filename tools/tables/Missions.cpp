#include "tools/tables/Missions.h"

#include <cmath>

namespace varnholt::tables {
namespace {

struct Line {
  int bundle, steps;
  Watch watch;
  double (*goal)(int step);
  MissionReward reward;
};

// Goals that are counted anew for each mission rise in steps; those over a lifetime rise in all.
const Line kLines[] = {
    {1000, 20, Watch::GoldEarned, [](int k) { return std::pow(10.0, k + 3); }, {MissionReward::Gems, 0, 10}},
    {2000,
     12,
     Watch::GemsSpent,
     [](int k) { return 30.0 * k * (k + 1); },
     {MissionReward::CaptainCash, 0, 30}},
    {3000, 6, Watch::DaysInARow, [](int k) { return k + 1.0; }, {MissionReward::Gems, 0, 15}},
    {4000, 12, Watch::DocksOwned, [](int k) { return k + 4.0; }, {MissionReward::Chest, 3000, 1}},
    {5000, 20, Watch::SagaLevel, [](int k) { return 5.0 * k; }, {MissionReward::CaptainCash, 0, 25}},
    {6000, 20, Watch::Battles, [](int k) { return 10.0 * k; }, {MissionReward::Energy, 0, 10}},
    {7000, 12, Watch::Videos, [](int k) { return 2.0 + k; }, {MissionReward::Gems, 0, 5}},
};

// Things that any day of play brings along: nothing here asks for money or for luck.
const Mission kDaily[] = {
    {9001, 0, Watch::Battles, 5, {MissionReward::Chest, 3000, 1}},
    {9002, 0, Watch::EnergySpent, 20, {MissionReward::CaptainCash, 0, 25}},
    {9003, 0, Watch::LevelUps, 20, {MissionReward::Gems, 0, 5}},
    {9004, 0, Watch::GoldPiles, 10, {MissionReward::Energy, 0, 10}},
    {9005, 0, Watch::Chests, 2, {MissionReward::CaptainCash, 0, 25}},
    {9006, 0, Watch::PartExchanges, 5, {MissionReward::Energy, 0, 10}},
    {9007, 0, Watch::AdBoosts, 2, {MissionReward::Gems, 0, 5}},
    {9008, 0, Watch::Replays, 3, {MissionReward::Chest, 3000, 1}},
    {9009, 0, Watch::Trips, 60, {MissionReward::Gems, 0, 5}},
    {9010, 0, Watch::Videos, 3, {MissionReward::Chest, 3000, 1}},
    {9011, 0, Watch::DailyRewards, 1, {MissionReward::Energy, 0, 10}},
};

}  // namespace

std::vector<Mission> AllMissions() {
  std::vector<Mission> missions;
  for (const Line& line : kLines)
    for (int step = 1; step <= line.steps; ++step)
      missions.push_back({line.bundle + step, line.bundle, line.watch, line.goal(step), line.reward});
  missions.insert(missions.end(), std::begin(kDaily), std::end(kDaily));
  return missions;
}

}  // namespace varnholt::tables
