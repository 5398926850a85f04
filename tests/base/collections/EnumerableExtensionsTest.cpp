#include <gmock/gmock.h>
#include <memory>

#include "base/collections/DoubleExtensions.h"
#include "base/collections/EnumerableExtensions.h"

namespace varnholt {
namespace {

using testing::ElementsAre;
using Keyed = std::pair<int, char>;  // a key, and who it is

TEST(EnumerableExtensions, FindsTheFirst) {
  const std::vector<int> numbers{3, 8, 9};
  EXPECT_EQ(FirstOrEmpty(numbers), 3);
  EXPECT_EQ(FirstOrEmpty(numbers, [](int n) { return n > 3; }), 8);
  EXPECT_FALSE(FirstOrEmpty(numbers, [](int n) { return n > 9; }));
  EXPECT_FALSE(FirstOrEmpty(std::vector<int>()));

  const std::vector<std::shared_ptr<int>> ships{nullptr, std::make_shared<int>(1)};
  EXPECT_TRUE(FirstOrEmpty(ships).has_value());  // there is one, though it is nothing
  EXPECT_FALSE(FirstOrEmpty(ships, [](auto&) { return true; }));
}

TEST(EnumerableExtensions, OfEqualsTheLaterOneIsTheLargestAndTheSmallest) {
  const std::vector<Keyed> all{{2, 'a'}, {5, 'b'}, {2, 'c'}, {5, 'd'}, {3, 'e'}};
  EXPECT_EQ(MaxObj(all, &Keyed::first).second, 'd');
  EXPECT_EQ(MinObj(all, &Keyed::first).second, 'c');
  EXPECT_THROW(MaxObj(std::vector<Keyed>(), &Keyed::first), std::logic_error);
}

TEST(EnumerableExtensions, TakesTheUpperMiddle) {
  const auto median = [](std::vector<Keyed> all) { return UnbalancedMedian(all, &Keyed::first).second; };
  EXPECT_EQ(median({{5, 'a'}, {1, 'b'}, {3, 'c'}, {2, 'd'}}), 'c');
  EXPECT_EQ(median({{5, 'a'}, {1, 'b'}, {3, 'c'}}), 'c');
  EXPECT_EQ(median({{2, 'a'}, {2, 'b'}}), 'b');
  EXPECT_EQ(median({{2, 'a'}}), 'a');
  EXPECT_THROW(median({}), std::logic_error);
}

TEST(EnumerableExtensions, WalksInStepAsFarAsBothGo) {
  const std::vector<int> three{1, 2, 3}, five{10, 20, 30, 40, 50};
  EXPECT_THAT(Zip(three, five, std::plus()), ElementsAre(11, 22, 33));
  EXPECT_THAT(Zip(five, three, std::minus()), ElementsAre(9, 18, 27));
  EXPECT_THAT(Zip(five, std::vector<int>(), std::plus()), ElementsAre());
}

TEST(EnumerableExtensions, JoinsEachWithEach) {
  const std::vector<int> numbers{1, 2};
  const std::string letters = "ab";
  using Pair = std::tuple<int, char>;
  EXPECT_THAT(CrossJoin(numbers, letters),
              ElementsAre(Pair(1, 'a'), Pair(1, 'b'), Pair(2, 'a'), Pair(2, 'b')));
  EXPECT_THAT(CrossJoin(numbers, std::string(), letters), ElementsAre());
}

TEST(EnumerableExtensions, CallsTheMapperSoManyTimes) {
  int calls = 0;
  EXPECT_THAT(TimesSelect(3, [&] { return ++calls; }), ElementsAre(1, 2, 3));
  EXPECT_THAT(TimesSelect(0, [&] { return ++calls; }), ElementsAre());
  EXPECT_THROW(TimesSelect(-1, [&] { return ++calls; }), std::out_of_range);
  EXPECT_EQ(calls, 3);
}

TEST(DoubleExtensions, BearsCrossedLimits) {
  EXPECT_EQ(Clamp(5, 0, 10), 5);
  EXPECT_EQ(Clamp(-5, 0, 10), 0);
  EXPECT_EQ(Clamp(5, 10, 0), 0);
}

}  // namespace
}  // namespace varnholt
