#pragma once
#include "game/economy/CashSavegame.h"
#include "game/economy/CurrencyPersistence.h"

namespace varnholt {

// The gold in the chest.
class CashPersistence final : public CurrencyPersistence {
 public:
  CashPersistence(IDisposer& life, CashSavegame& savegame, StatisticsPersistence& statistics, IMVPLogger& log)
      : CurrencyPersistence(life, savegame.Amount, statistics, &StatisticsPersistence::AddGoldEarnedLifetime,
                            &StatisticsPersistence::AddGoldSpentLifetime, log) {}
};

}  // namespace varnholt
