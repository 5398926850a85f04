/*
 * Checks drawing by weight and the sources of luck behind it. A RandomGenerator asks an
 * IRandomRangeProvider for a hit between 1 and the sum of the weights and returns the outcome
 * whose share contains it. Scripted providers make each hit predictable; the seeded service is
 * checked by counting many draws.
 */
#include <gmock/gmock.h>
#include <map>
#include <set>

#include "base/random/FixedRandomRangeProviders.h"
#include "base/random/NewId.h"
#include "base/random/Random.h"
#include "base/random/RandomGeneratorFactory.h"
#include "base/random/RandomRangeProviderService.h"

namespace varnholt {
namespace {

// Every number of the range once, in order.
struct EveryHit final : IRandomRangeProvider {
  // The upper bound is exclusive, so asked keeps max - 1 as the last possible number. A call of
  // Range(1, 6) notes 1 to 5 and returns 1, 2, 3, 4, 5 in turn.
  std::int32_t Range(std::int32_t min, std::int32_t max) override {
    asked = {min, max - 1};
    return min + next++ % (max - min);
  }
  std::int32_t next = 0;
  IntRange asked;
};

class RandomGeneratorTest : public testing::Test {
 protected:
  // Draws each possible hit once. The first draw is needed to learn the range: with weights 3 and
  // 2 asked ends at 5, and the loop stops once five numbers were handed out. This relies on ranges
  // that start at 1. Resetting next lets the following call start at the first hit again.
  std::string AllHits() {
    std::string drawn = draw.GetRandom();
    while (luck.next < luck.asked.MaxValue) drawn += draw.GetRandom();
    luck.next = 0;
    return drawn;
  }
  std::string ErrorOf(auto f) {
    try {
      f();
    } catch (const std::logic_error& e) {
      return e.what();
    }
    return "none";
  }
  EveryHit luck;
  RandomGenerator<std::string> draw = RandomGeneratorFactory(luck).CreateGenerator<std::string>();
};

TEST_F(RandomGeneratorTest, DrawsByWeight) {
  draw.AddOutcome("A", 3);
  draw.AddOutcome("B", 0);
  draw.AddOutcome("C", 2);
  EXPECT_EQ(AllHits(), "AAACC");
  EXPECT_EQ(luck.asked, (IntRange{1, 5}));
  // A second A does not widen the first one but gets a share of its own at the end. Removing A
  // later takes both.
  draw.AddOutcome("A", 1);
  EXPECT_EQ(AllHits(), "AAACCA");
  draw.RemoveOutcome("nobody");
  EXPECT_EQ(AllHits(), "AAACCA");
  draw.RemoveOutcome("A");
  EXPECT_EQ(AllHits(), "CC");
  draw.AddOutcome("D", 1);
  draw.RemoveOutcomes(std::vector<std::string>{"B", "C"});
  EXPECT_EQ(AllHits(), "D");
}

TEST_F(RandomGeneratorTest, WhatWasDrawnOutlivesItsRemoval) {
  draw.AddOutcome("a name that needs the heap, surely", 1);
  const std::string& drawn = draw.GetRandom();
  // The argument is the very reference that was drawn, so it must stay readable while its outcome
  // is removed and also afterwards.
  draw.RemoveOutcome(drawn);
  EXPECT_EQ(drawn, "a name that needs the heap, surely");
}

TEST_F(RandomGeneratorTest, RefusesWhatCannotBeDrawn) {
  const auto get = [&] { draw.GetRandom(); };
  EXPECT_EQ(ErrorOf(get), "Add Outcomes before trying to get a random Element");
  EXPECT_EQ(ErrorOf([&] { draw.AddOutcome("A", -1); }), "Invalid weight: -1");
  draw.AddOutcome("A", 0);
  EXPECT_EQ(ErrorOf(get), "Add Outcomes before trying to get a random Element");

  // Returns the exclusive bound, one too many: weights 3 and 1 ask for Range(1, 5), and the hit 5
  // lies beyond the last share, 4 to 4.
  struct Liar final : IRandomRangeProvider {
    std::int32_t Range(std::int32_t, std::int32_t max) override { return max; }
  } liar;
  RandomGenerator<int> numbers(liar);
  numbers.AddOutcome(7, 3);
  numbers.AddOutcome(8, 1);
  EXPECT_EQ(ErrorOf([&] { numbers.GetRandom(); }),
            "Hit: 1 <= 5 <= 4 with possible Outcomes: [Item: 7, Range: 1...3, Item: 8, Range: 4...4]");
}

TEST(Random, FixedLuckTakesTheFirstOrTheLast) {
  MinValueRandomRangeProvider low;
  MaxValueRandomRangeProvider high;
  for (auto [luck, expected] : {std::pair<IRandomRangeProvider*, char>{&low, 'A'}, {&high, 'C'}}) {
    RandomGenerator<char> draw(*luck);
    // Outcomes of weight 0 stand at both ends, where a wrong comparison would let the lowest or
    // the highest hit find them.
    draw.AddOutcome('-', 0);
    draw.AddOutcome('A', 3);
    draw.AddOutcome('C', 2);
    draw.AddOutcome('-', 0);
    EXPECT_EQ(draw.GetRandom(), expected);
  }
}

TEST(Random, TheSameSeedBringsTheSameLuck) {
  const auto luckOf = [](RandomRangeProviderService luck) {
    std::vector<int> numbers;
    for (int i = 0; i < 8; ++i) numbers.push_back(luck.Range(-1000, 1000));
    return numbers;
  };
  EXPECT_EQ(luckOf(RandomRangeProviderService(7)), luckOf(RandomRangeProviderService(7)));
  EXPECT_NE(luckOf(RandomRangeProviderService(7)), luckOf(RandomRangeProviderService(8)));
  EXPECT_NE(luckOf(RandomRangeProviderService()), luckOf(RandomRangeProviderService()));
}

TEST(Random, ReachesBothEndsAndNothingElse) {
  RandomRangeProviderService luck(7);
  std::map<std::int32_t, int> drawn;
  // Three numbers share 3000 draws, about 1000 each. The fixed seed keeps the counts the same from
  // run to run.
  for (int i = 0; i < 3000; ++i) ++drawn[luck.Range(-1, 2)];
  ASSERT_EQ(drawn.size(), 3u);
  for (auto [number, times] : drawn) EXPECT_NEAR(times, 1000, 100) << number;
  EXPECT_EQ(drawn.begin()->first, -1);
  EXPECT_THROW(luck.Range(3, 3), std::invalid_argument);
}

TEST(Random, PicksEachElementWithTheSameChance) {
  RandomRangeProviderService luck(7);
  std::map<char, int> picked;
  for (int i = 0; i < 4000; ++i) ++picked[*Random(std::string("abcd"), luck)];
  ASSERT_EQ(picked.size(), 4u);
  for (auto [letter, times] : picked) EXPECT_NEAR(times, 1000, 100) << letter;
  // Nothing can be picked from an empty container, and that is an empty result rather than an
  // error.
  EXPECT_FALSE(Random(std::string(), luck));
}

TEST(Random, MakesNamesThatNothingElseHas) {
  const std::string id = NewId();
  // The form of a random UUID: the third group starts with the version 4, the fourth with 8, 9, a
  // or b.
  EXPECT_THAT(id,
              testing::MatchesRegex("[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}"));
  EXPECT_NE(id, NewId());
}

}  // namespace
}  // namespace varnholt
