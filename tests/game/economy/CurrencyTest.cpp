#include <gtest/gtest.h>

#include "base/app/ReactiveDispatcher.h"
#include "base/logging/LogConsole.h"
#include "base/logging/Logger.h"
#include "base/reactive/Disposer.h"
#include "game/economy/CaptainCashPersistence.h"
#include "game/economy/CashPersistence.h"
#include "game/economy/EnergyPersistence.h"
#include "game/economy/SuperCashPersistence.h"

namespace varnholt {
namespace {

class CurrencyTest : public testing::Test {
 protected:
  CurrencyTest() {
    LogConsole::Listener = [this](const std::string& line) { _logged += line; };
  }
  ~CurrencyTest() override { LogConsole::Listener = {}; }

  std::string _logged;
  Disposer _life;
  Logger _log;
  DateTime _now = DateTime::Parse("2026-03-01T09:00:00Z");
  Scheduler _scheduler{[this] { return _now; }};
  ReactiveDispatcher _dispatcher;
  const WallClock _clock{_scheduler, _dispatcher, _life};
  StatisticsSavegame _counted;
  StatisticsPersistence _statistics{_life, _counted};
  CashSavegame _gold;
  SuperCashSavegame _gems;
  EnergySavegame _energy;
  CaptainCashSavegame _coins;
  CashPersistence _cash{_life, _gold, _statistics, _log};
  SuperCashPersistence _superCash{_life, _gems, _statistics, _log};
  EnergyPersistence _energyLeft{_life, _energy, _statistics, _clock, _log};
  CaptainCashPersistence _captainCash{_life, _coins, _statistics, _log};
};

TEST_F(CurrencyTest, EachKeepsItsBalanceAndItsCounters) {
  struct Case {
    const char* name;
    CurrencyPersistence& currency;
    const double &stored, &earned, &spent;
    bool countsFirst;
  };
  for (const Case& c :
       {Case{"gold", _cash, _gold.Amount, _counted.GoldEarnedLifetime, _counted.GoldSpentLifetime, true},
        {"gems", _superCash, _gems.Amount, _counted.GemsEarnedLifetime, _counted.GemsSpentLifetime, true},
        {"energy", _energyLeft, _energy.Amount, _counted.EnergyEarnedLifetime, _counted.EnergySpentLifetime,
         false},
        {"captain coins", _captainCash, _coins.Amount, _counted.CaptainsCashEarnedLifetime,
         _counted.CaptainsCashSpentLifetime, true}}) {
    SCOPED_TRACE(c.name);
    std::vector<double> earnedWhenHeard;
    c.currency.Amount().Skip(1).Subscribe(_life, [&](double) { earnedWhenHeard.push_back(c.earned); });
    c.currency.Add(1234567890123.5);
    EXPECT_EQ(earnedWhenHeard.front(), c.countsFirst ? 1234567890123.5 : 0);
    EXPECT_TRUE(c.currency.CanBuy(1234567890123.5));
    EXPECT_FALSE(c.currency.CanBuy(1234567890123.75));
    c.currency.Deduct(1234567890125);  // whoever doesn't ask may owe something
    EXPECT_EQ(c.stored, -1.5);
    EXPECT_EQ(c.earned, 1234567890123.5);
    EXPECT_EQ(c.spent, 1234567890125);
    c.currency.Add(0);
    EXPECT_EQ(earnedWhenHeard.size(), 2);
  }
  EXPECT_EQ(_logged, "");
}

TEST_F(CurrencyTest, NegativeAmountsCountAndAreReported) {
  _cash.Add(-5);
  EXPECT_EQ(_gold.Amount, -5);
  EXPECT_EQ(_counted.GoldEarnedLifetime, -5);
  EXPECT_NE(_logged.find("Added with a negative amount."), std::string::npos);
  _cash.Deduct(-7);
  EXPECT_EQ(_gold.Amount, 2);
  EXPECT_NE(_logged.find("Deducted with a negative amount"), std::string::npos);
}

TEST_F(CurrencyTest, TellsWhenAPriceCanBePaid) {
  ReactiveProperty<double> price(10);
  std::vector<bool> answers;
  _cash.CanBuy(price).Subscribe(_life, [&](bool can) { answers.push_back(can); });
  _cash.Add(9);
  _cash.Add(1);
  price.Set(20);
  EXPECT_EQ(answers, (std::vector{false, true, false}));
}

TEST_F(CurrencyTest, EnergyRemembersWhenItGrewBack) {
  _energyLeft.AddRecharge(3);
  EXPECT_EQ(_energy.LastRechargedTimeStamp.Time(), _now);
  EXPECT_EQ(_energy.Amount, 3);
  EXPECT_EQ(_counted.EnergyEarnedLifetime, 3);
}

}  // namespace
}  // namespace varnholt
