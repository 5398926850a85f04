#include "game/economy/CashPersistence.h"
#include "game/hud/CountersView.h"
#include "game/hud/CurrencyHudController.h"
#include "game/shop/ShopTrigger.h"
#include "tests/support/Allocations.h"
#include "tests/support/Logs.h"
#include "tests/support/PanelsOnScreen.h"

namespace varnholt {
namespace {

class CurrencyHudTest : public PanelsOnScreen, public IShopUnlockModel {
 protected:
  const IReadOnlyReactiveProperty<bool>& IsUnlocked() const override { return _unlocked; }
  std::int32_t UnlockCondition() const override { return 3; }
  ReactiveProperty<bool> _unlocked;
  Disposer _life;
  Silence _log;
  StatisticsSavegame _statisticsRecord;
  CashSavegame _record{100};
  StatisticsPersistence _statistics{_life, _statisticsRecord};
  CashPersistence _cash{_life, _record, _statistics, _log};
  ShopTrigger _shop;
  CountersView _counters{_life, _engine.stage, _loader};
  const CurrencyHudController::Surroundings _around{_engine.tweens, _shop, *this,
                                                    _game.Get<LocalizationKeys>()};
  CurrencyHudController _counter{
      _life,  _counters.Cash, _cash, &NumberFormatter::MinifyFormat<double>, ShopCategoryType::InstantCash,
      _around};
};

TEST_F(CurrencyHudTest, WhatComesFlyingCountsOnceItArrives) {
  const auto shown = [this] { return Reads("CountersView/Cash/Amount"); };
  _cash.Add(100);
  Wait(0.25);
  EXPECT_NE(shown(), "100");
  EXPECT_NE(shown(), "200");
  Wait(0.5);
  EXPECT_EQ(shown(), "200");

  _cash.Add(300);
  _counter.AwaitParticles();
  _cash.Add(200);  // a ship comes home meanwhile
  Wait(1);
  EXPECT_EQ(shown(), "200");
  _cash.Deduct(550);
  EXPECT_EQ(shown(), "150") << "nobody has less than is shown";
  _cash.Add(50);
  _counter.ReceiveParticle();
  Wait(0.7);
  EXPECT_EQ(shown(), "200");
}

TEST_F(CurrencyHudTest, AmountsFollowTheLanguage) {
  _cash.Add(1e6 + 234e3 - 100);
  Wait(1);
  _words.SetLanguage("de");
  EXPECT_EQ(Reads("CountersView/Cash/Amount"), "1,23M");
  _words.SetLanguage("en");
  EXPECT_EQ(Reads("CountersView/Cash/Amount"), "1.23M");
}

TEST_F(CurrencyHudTest, NothingIsDoneWhileNothingChanges) {
  Canvas& canvas = *_counters.Root().OnCanvas();
  _counters.SetState(HudState());
  Wait(0.1);
  canvas.Drawn();
  const std::uint64_t version = canvas.Version();
  const std::int64_t before = allocations;
  for (int frame = 0; frame < 10; ++frame) {
    _engine.Frame(0.01);
    _counters.SetState(HudState());
    canvas.Drawn();
  }
  EXPECT_EQ(allocations, before);
  EXPECT_EQ(canvas.Version(), version);
}

TEST_F(CurrencyHudTest, TheWayToTheShopOpensWithIt) {
  std::optional<ShopCategoryType> shelf;
  _shop.OpenShopSubject().Subscribe(_life, [&](std::optional<ShopCategoryType> asked) { shelf = asked; });
  EXPECT_FALSE(Sees("Cash/GoToShopButton"));
  _unlocked.Set(true);
  Tap("Cash/GoToShopButton");
  EXPECT_EQ(shelf, ShopCategoryType::InstantCash);
}

TEST_F(CurrencyHudTest, WithoutTheIncomeThereIsOneRow) {
  _counters.SetState(HudState());
  EXPECT_TRUE(Sees("CountersView/Cash"));
  EXPECT_FALSE(Sees("SmallCash"));
  EXPECT_FALSE(Sees("IdleCash")) << "nothing comes in yet";
  _counters.SetEarnsAway(true);
  EXPECT_TRUE(Sees("IdleCash"));
  const Node& wallet = *_engine.stage.Find("Wallet");
  const float second = wallet.Position().y;

  HudState shop;
  shop.IdleCash = HudStateItem::Hidden;
  shop.Energy = HudStateItem::Overlay;
  _counters.SetState(shop);
  EXPECT_FALSE(Sees("CountersView/Cash"));
  EXPECT_TRUE(Sees("SmallCash"));
  EXPECT_TRUE(Sees("Energy"));
  EXPECT_GT(wallet.Position().y, second);
  EXPECT_EQ(wallet.OnCanvas()->Layer(), SortingLayer::Overlay);
  _counters.SetState(kNoHud);
  EXPECT_FALSE(Sees("CountersView"));
}

}  // namespace
}  // namespace varnholt
