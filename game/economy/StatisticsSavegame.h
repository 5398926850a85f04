#pragma once
#include <cstdint>

#include "base/records/Fields.h"

namespace varnholt {

// What the player has done since the first day.
struct StatisticsSavegame {
  std::int32_t AdsWatched = 0;
  double GoldEarnedLifetime = 0;
  double GoldSpentLifetime = 0;
  double GemsEarnedLifetime = 0;
  double GemsSpentLifetime = 0;
  double EnergyEarnedLifetime = 0;
  double EnergySpentLifetime = 0;
  double BattlesFoughtLifetime = 0;
  double BattlesReplayedLifetime = 0;
  double SailedTimesLifetime = 0;
  double CaptainsCashEarnedLifetime = 0;
  double CaptainsCashSpentLifetime = 0;
  void Tell(Fields& f) {
    f("AdsWatched", AdsWatched);
    f("GoldEarnedLifetime", GoldEarnedLifetime);
    f("GoldSpentLifetime", GoldSpentLifetime);
    f("GemsEarnedLifetime", GemsEarnedLifetime);
    f("GemsSpentLifetime", GemsSpentLifetime);
    f("EnergyEarnedLifetime", EnergyEarnedLifetime);
    f("EnergySpentLifetime", EnergySpentLifetime);
    f("BattlesFoughtLifetime", BattlesFoughtLifetime);
    f("BattlesReplayedLifetime", BattlesReplayedLifetime);
    f("SailedTimesLifetime", SailedTimesLifetime);
    f("CaptainsCashEarnedLifetime", CaptainsCashEarnedLifetime);
    f("CaptainsCashSpentLifetime", CaptainsCashSpentLifetime);
  }
};

}  // namespace varnholt
