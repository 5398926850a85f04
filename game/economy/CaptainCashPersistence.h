#pragma once
#include "game/economy/CaptainCashSavegame.h"
#include "game/economy/CurrencyPersistence.h"

namespace varnholt {

// What captains are won with.
class CaptainCashPersistence final : public CurrencyPersistence {
 public:
  CaptainCashPersistence(IDisposer& life, CaptainCashSavegame& savegame, StatisticsPersistence& statistics,
                         IMVPLogger& log)
      : CurrencyPersistence(life, savegame.Amount, statistics,
                            &StatisticsPersistence::AddCaptainCashEarnedLifetime,
                            &StatisticsPersistence::AddCaptainCashSpentLifetime, log) {}
};

}  // namespace varnholt
