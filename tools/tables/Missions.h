#pragma once
#include <vector>

namespace varnholt::tables {

// What a requirement watches. The numbers are those of the game's rules.
enum class Watch {
  Nothing = 0,
  DocksOwned = 2,
  GoldEarned = 3,
  SagaLevel = 6,
  Battles = 7,
  Videos = 9,
  DaysInARow = 10,
  GemsSpent = 18,
  EnergySpent = 20,
  LevelUps = 22,
  GoldPiles = 23,
  Chests = 24,
  PartExchanges = 25,
  AdBoosts = 27,
  DailyRewards = 30,
  Replays = 31,
  Trips = 32,
  BattleTutorial = 33,
};

struct MissionReward {
  enum Kind { Gems = 40, Energy = 50, CaptainCash = 80, Chest = 100 } kind;
  int subType;
  double amount;
};

struct Mission {
  int id;
  int bundle;  // 0: a daily mission
  Watch watch;
  double goal;
  MissionReward reward;
};

// Seven lines of missions that go on for months, and a dozen from which each day draws three.
std::vector<Mission> AllMissions();

}  // namespace varnholt::tables
