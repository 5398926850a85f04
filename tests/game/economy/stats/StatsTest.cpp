#include <gtest/gtest.h>

#include "base/container/Context.h"
#include "game/economy/stats/StatValue.h"
#include "game/economy/stats/StatsInstaller.h"

namespace varnholt {
namespace {

struct Squared final : IStatCalculator0 {
  double CalculateValue(std::int32_t level) const override { return level * level; }
};
struct Difference final : IStatCalculator2 {
  double CalculateValue(double stat1, double stat2) const override { return stat1 - stat2; }
};

TEST(StatsTest, AValueFollowsItsLevelAndItsBonuses) {
  Context game("Game");
  InstallStats(game);
  game.Start();
  const ReactiveProperty<std::int32_t> level(3), other(1);
  const Squared squared;
  const Difference difference;
  const auto income = game.Get<StatValueBasic::Factory>()(StatType::TotalCashPerSec, squared, level);
  const auto costs = game.Get<StatValueBasic::Factory>()(StatType::TotalCashPerSec, squared, other);
  const auto left = game.Get<StatValue2::Factory>()(StatType::TotalCashPerSec, difference, *income, *costs);
  EXPECT_EQ(left->CurrentValue().Value(), 8);
  level.Set(4);
  EXPECT_EQ(left->CurrentValue().Value(), 15);

  BonusNode& bonuses = *game.Get<BonusTree>().GetNode("TotalCashPerSec");
  Disposer party;
  const Disposable twice = bonuses.AddBonus(game.Lifetime(), 2);
  bonuses.AddBonus(party, 1.5);
  EXPECT_EQ(income->CurrentValue().Value(), 48);
  twice->Dispose();
  twice->Dispose();
  EXPECT_EQ(bonuses.CompleteBonusFactor().Value(), 1.5);
  party.Dispose();
  EXPECT_EQ(income->CurrentValue().Value(), 16);

  EXPECT_EQ(game.Get<BonusTree>().GetNode("Happiness"), nullptr);
  EXPECT_THROW(game.Get<BonusTree>().AddNode("TotalCashPerSec"), std::invalid_argument);
  game.End();
}

}  // namespace
}  // namespace varnholt
