#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "base/reactive/CombineLatest.h"
#include "base/reactive/ContinueWith.h"
#include "base/reactive/Merge.h"
#include "base/reactive/ReactiveDictionary.h"
#include "base/reactive/ReactiveExtensions.h"
#include "base/reactive/Timing.h"

namespace varnholt {
namespace {

using testing::ElementsAre;

class Operators : public testing::Test {
 protected:
  template <class S>
  std::vector<typename S::Element>& Heard(const S& stream) {
    auto all = std::make_shared<std::vector<typename S::Element>>();
    stream.Subscribe(_life, [all](Pass<typename S::Element> v) { all->push_back(v); });
    OnDisposal(_life, [all] {});
    return *all;
  }
  Disposer _life;
  Subject<int> _a, _b;
};

TEST_F(Operators, ThatWorkOnOneStream) {
  auto& odd = Heard(_a.Where([](int v) { return v % 2; }).Select([](int v) { return v * 10; }));
  auto& middle = Heard(_a.Skip(1).Take(2));
  auto& changes = Heard(_a.StartWith(1).DistinctUntilChanged());
  auto& from = Heard(_a.SkipWhile([](int v) { return v < 3; }));
  auto& sum = Heard(_a.Scan(100, [](int all, int v) { return all + v; }));
  auto& pairs = Heard(_a.Pairwise());
  auto& started = Heard(_a.Pairwise(0).First());
  for (const int v : {1, 1, 3, 2, 1}) _a.OnNext(v);
  EXPECT_THAT(odd, ElementsAre(10, 10, 30, 10));
  EXPECT_THAT(middle, ElementsAre(1, 3));
  EXPECT_THAT(changes, ElementsAre(1, 3, 2, 1));
  EXPECT_THAT(from, ElementsAre(3, 2, 1));
  EXPECT_THAT(sum, ElementsAre(101, 102, 105, 107, 108));
  EXPECT_THAT(pairs, ElementsAre(std::pair(1, 1), std::pair(1, 3), std::pair(3, 2), std::pair(2, 1)));
  EXPECT_THAT(started, ElementsAre(std::pair(0, 1)));
}

TEST_F(Operators, CombineIsSilentUntilAllHaveSpoken) {
  ReactiveProperty<int> level(1);
  auto& both = Heard(CombineLatest(_a, level, [](int x, int y) { return x * 10 + y; }));
  auto& all = Heard(CombineLatest(std::vector<Observable<int>>{_a, level, _b}));
  level.Set(2);
  _a.OnNext(1);
  level.Set(3);
  _a.OnNext(1);
  _b.OnNext(7);
  EXPECT_THAT(both, ElementsAre(12, 13, 13));
  EXPECT_THAT(all, ElementsAre(ElementsAre(1, 3, 7)));
  _life.Dispose();
  EXPECT_FALSE(level.HasListeners());
}

TEST_F(Operators, MergeCompletesWithTheLastSource) {
  std::string heard;
  Merge(_a, _b).Subscribe(
      _life, [&](int v) { heard += std::to_string(v); }, {}, [&] { heard += "|"; });
  _b.OnNext(1);
  _a.OnNext(2);
  _a.OnCompleted();
  _b.OnNext(3);
  _b.OnCompleted();
  EXPECT_EQ(heard, "123|");
}

TEST_F(Operators, SwitchFollowsOnlyTheNewestStream) {
  Subject<int> inner[2];
  auto& newest = Heard(Switch(_a, [&](int v) { return Observable<int>(inner[v]); }));
  auto& all = Heard(SelectMany(_a, [&](int v) { return Observable<int>(inner[v]); }));
  _a.OnNext(0);
  inner[0].OnNext(10);
  _a.OnNext(1);
  inner[0].OnNext(11);
  inner[1].OnNext(20);
  EXPECT_THAT(newest, ElementsAre(10, 20));
  EXPECT_THAT(all, ElementsAre(10, 11, 20));
}

TEST_F(Operators, SwitchLeavesAStreamWhoseFirstValueCallsTheNext) {
  ReactiveProperty<int> a(10), b(20), chosen(0);
  auto& heard = Heard(Switch(chosen, [&](int v) { return Observable<int>(v ? b : a); }).Do([&](int v) {
    if (v == 10) chosen.Set(1);
  }));
  a.Set(11);
  b.Set(21);
  EXPECT_THAT(heard, ElementsAre(20, 10, 21));
}

TEST_F(Operators, OneStreamAfterTheOther) {
  ReactiveProperty<int> ready(1);
  std::string heard;
  ContinueWith(_a, [&](int last) {
    return ready.Select([last](int v) { return last * 100 + v; });
  }).Subscribe(_life, [&](int v) { heard += std::to_string(v) + " "; });
  for (const int v : {5, 6, 7}) _a.OnNext(v);
  EXPECT_EQ(heard, "");
  _a.OnCompleted();
  ready.Set(2);
  EXPECT_EQ(heard, "701 702 ");
}

TEST_F(Operators, AStepThatCannotChooseTheNextStreamEndsWithItsError) {
  const std::function<Observable<int>(int)> fails = [](int) -> Observable<int> {
    throw std::runtime_error("no way");
  };
  int errors = 0;
  for (const auto& stream : {SelectMany(_a, fails), Switch(_a, fails), ContinueWith(_a.First(), fails)})
    stream.Subscribe(
        _life, [](int) {}, [&](std::exception_ptr) { ++errors; });
  _a.OnNext(1);
  _a.OnNext(2);
  EXPECT_EQ(errors, 3);
  EXPECT_FALSE(_a.HasListeners());
}

TEST_F(Operators, CreateWorksForEachSubscriberUntilItEnds) {
  std::vector<Observer<int>> store;
  int working = 0;
  const auto purchases = Create<int>([&](IDisposer& life, const Observer<int>& to) {
    ++working;
    store.push_back(to);
    OnDisposal(life, [&] { --working; });
  });
  auto& one = Heard(purchases);
  auto& two = Heard(purchases.First());
  EXPECT_EQ(working, 2);
  for (const int v : {1, 2})
    for (const auto& to : store) to.OnNext(v);
  EXPECT_EQ(working, 1);
  for (const auto& to : store) to.OnCompleted();
  EXPECT_EQ(working, 0);
  EXPECT_THAT(one, ElementsAre(1, 2));
  EXPECT_THAT(two, ElementsAre(1));
}

TEST_F(Operators, TimersAreStreams) {
  Scheduler scheduler;
  auto& ticks = Heard(Interval(scheduler, 20, 40));
  std::string once;
  Timer(scheduler, 70)
      .Subscribe(
          _life, [&](std::int64_t v) { once += std::to_string(v); }, {}, [&] { once += "|"; });
  for (int i = 0; i < 5; ++i) scheduler.RunFrame(0.02);
  EXPECT_THAT(ticks, ElementsAre(0, 1, 2));
  EXPECT_EQ(once, "0|");
  _life.Dispose();
  EXPECT_EQ(scheduler.Waiting(), 0u);
}

TEST_F(Operators, ThatWait) {
  Scheduler scheduler;
  auto& late = Heard(Delay(scheduler, _a, 200));
  auto& frames = Heard(DelayFrames(scheduler, _a, 2));
  auto& last = Heard(ThrottleFrame(scheduler, _a));
  _a.OnNext(1);
  _a.OnNext(2);
  scheduler.RunFrame(0.1);
  EXPECT_THAT(frames, ElementsAre());
  EXPECT_THAT(last, ElementsAre(2));
  scheduler.RunFrame(0.1);
  EXPECT_THAT(late, ElementsAre(1, 2));
  EXPECT_THAT(frames, ElementsAre(1, 2));
}

TEST_F(Operators, PersistedValuesAreWrittenBeforeOthersHear) {
  int stored = 5;
  auto amount = GetReactivePersistence(_life, stored, [&](int v) { stored = v; });
  std::vector<int> seen;
  amount.Subscribe(_life, [&](int) { seen.push_back(stored); });
  amount.Set(7);
  EXPECT_THAT(seen, ElementsAre(5, 7));
  _life.Dispose();
  amount.Set(8);
  EXPECT_EQ(stored, 7);
  EXPECT_EQ(amount.Value(), 8);
}

TEST_F(Operators, HelpersForFlagsAndCounts) {
  Subject<bool> docked, crewed;
  Subject<std::shared_ptr<int>> cargo;
  auto& ready = Heard(CombineUsingAnd(docked, crewed));
  auto& both = Heard(CombineAsUnit(docked, crewed));
  auto& either = Heard(MergeAsUnit(docked, crewed));
  auto& loads = Heard(cargo.IfNotNull());
  auto& numbers = Heard(_a.IfNotNull());
  const auto count = ToPublishedAmount(_life, docked);
  auto& counts = Heard(count);
  EXPECT_EQ(count.Value(), 0);
  EXPECT_THAT(counts, ElementsAre());
  docked.OnNext(true);
  crewed.OnNext(false);
  crewed.OnNext(true);
  docked.OnNext(true);
  EXPECT_THAT(ready, ElementsAre(false, true, true));
  EXPECT_EQ(both.size(), 3u);
  EXPECT_EQ(either.size(), 4u);
  EXPECT_THAT(counts, ElementsAre(1, 2));
  cargo.OnNext(nullptr);
  cargo.OnNext(std::make_shared<int>(0));
  EXPECT_EQ(loads.size(), 1u);
  _a.OnNext(0);
  EXPECT_THAT(numbers, ElementsAre(0));
}

TEST_F(Operators, CollectionsTellTheChangeBeforeTheCount) {
  ReactiveCollection<int> docks({1});
  std::string heard;
  docks.ObserveAdd().Subscribe(_life, [&](const auto& c) { heard += "+" + std::to_string(c.item); });
  docks.ObserveRemove().Subscribe(_life, [&](const auto& c) { heard += "-" + std::to_string(c.item); });
  docks.ObserveCountChanged(true).Subscribe(_life, [&](int n) { heard += "#" + std::to_string(n) + " "; });
  docks.Add(2);
  docks.Replace(0, 3);
  docks.Remove(3);
  docks.Clear();
  docks.Clear();
  EXPECT_EQ(heard, "#1 +2#2 -3#1 #0 ");
}

TEST_F(Operators, EachEntryHasOneSubscription) {
  Subject<int> ship;
  ReactiveCollection<int> docks({10, 20});
  std::vector<int> heard;
  SubscribeForEachEntry(_life, docks, [&](IDisposer& life, int dock) {
    ship.Subscribe(life, [&, dock](int v) { heard.push_back(dock + v); });
  });
  docks.Add(30);
  ship.OnNext(1);
  EXPECT_THAT(heard, ElementsAre(11, 21, 31));
}

TEST_F(Operators, DictionariesWorkOnTheSavegamesOwnMap) {
  std::map<int, std::string> section{{1, "a"}};
  ReactiveDictionary<int, std::string> captains(section);
  auto& counts = Heard(captains.ObserveCountChanged(true));
  captains.Set(2, "b");
  captains.Set(2, "c");
  EXPECT_TRUE(captains.Remove(1));
  EXPECT_FALSE(captains.Remove(1));
  EXPECT_THAT(section, ElementsAre(std::pair(2, "c")));
  EXPECT_THAT(counts, ElementsAre(1, 2, 1));
}

}  // namespace
}  // namespace varnholt
