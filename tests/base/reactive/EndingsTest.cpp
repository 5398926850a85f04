/*
 * Checks what happens when subscriptions end, begin or fail while a value is being delivered. A
 * Disposer owns subscriptions and ends them when it is disposed of or destroyed, and many
 * callbacks here end an owner, a source or themselves in the middle of a call. The tests note what
 * was heard, and in which order, and compare that with one exact result.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>
#include <memory>

#include "base/reactive/CombineLatest.h"
#include "base/reactive/Merge.h"
#include "base/reactive/ReactiveExtensions.h"
#include "base/reactive/Timing.h"
#include "tests/support/ExpectErrors.h"

namespace varnholt {
namespace {

using testing::ElementsAre;

// The first subscriber's callback owns the life of the next ones.
TEST(Endings, TheEndOfACallbackMayEndItsNeighbours) {
  Disposer life;
  ReactiveProperty<int> level(0);
  auto crew = std::make_shared<Disposer>();
  Disposable captain;
  captain = level.Subscribe(life, [&captain, crew](int v) {
    // The first value, 0, arrives before Subscribe has returned, when captain is still empty; the
    // check of v skips it. The exchange empties the variable before the subscription is disposed
    // of.
    if (v) std::exchange(captain, {})->Dispose();
  });
  int heard = 0;
  level.Subscribe(*crew, [&](int) { ++heard; });
  level.Subscribe(*crew, [&](int) { ++heard; });
  level.Subscribe(life, [&](int) { ++heard; });
  // From here on the captain's callback holds the only share of the crew, so the two neighbours
  // live as long as that callback's memory.
  crew.reset();
  level.Set(1);
  level.Set(2);
  // Three first values, then three for level 1, as the neighbours still hear the value at which
  // the captain ends. Level 2 reaches only the listener that life owns.
  EXPECT_EQ(heard, 3 + 3 + 1);
}

TEST(Endings, WhatHasTwoOwnersEndsWithTheFirst) {
  for (const bool harbourFirst : {true, false}) {
    Disposer harbour, voyage;
    std::string ended;
    const auto note = [&](const char* what) { return [&, what] { ended += what; }; };
    OnDisposal(harbour, note("a"));
    const Disposable sail = OnDisposal(harbour, note("b"));
    OnDisposal(harbour, note("c"));
    OnDisposal(voyage, note("x"));
    // The subscription now belongs to both owners, and adding it twice counts once. It ends in the
    // voyage's order between x and y, so the voyage alone gives xby and leaves ac to the harbour.
    voyage.Add(*sail);
    voyage.Add(*sail);
    OnDisposal(voyage, note("y"));
    (harbourFirst ? harbour : voyage).Dispose();
    EXPECT_EQ(ended, harbourFirst ? "abc" : "xby");
    (harbourFirst ? voyage : harbour).Dispose();
    EXPECT_EQ(ended, harbourFirst ? "abcxy" : "xbyac");
  }
}

TEST(Endings, TheFirstValueMayBeTheEndOfWhoeverKeepsTheStream) {
  struct Ship {
    // Declared before the streams because members are initialised in this order and the streams
    // are built from these two.
    ReactiveProperty<int> sails{1}, crew{2};
    Observable<int> streams[4] = {
        Merge(sails, crew), sails.Skip(1).StartWith(1),
        CombineLatest(std::vector<Observable<int>>{crew, sails}).Select([](const auto& v) { return v[0]; }),
        Create<int>([name = std::string("a name that needs the heap, surely")](IDisposer&, const auto& to) {
          to.OnNext(1);
          EXPECT_EQ(name[0], 'a');
        })};
  };
  for (const int which : {0, 1, 2, 3}) {
    Disposer life;
    auto ship = std::make_unique<Ship>();
    // Each stream delivers a value during Subscribe, and the callback destroys the ship with its
    // properties and streams while that call is still at work. The last stream reads its captured
    // name after OnNext to show that its function is still there.
    ship->streams[which].Subscribe(life, [&] { ship.reset(); });
    EXPECT_EQ(ship, nullptr);
  }
}

TEST(Endings, EmptyListsOfSourcesCanBeListenedTo) {
  Disposer life;
  bool ended = false;
  Merge(std::vector<Observable<int>>{})
      .Subscribe(
          life, [](int) {}, {}, [&] { ended = true; });
  CombineLatest(std::vector<Observable<int>>{}).Subscribe(life, [](const std::vector<int>&) {});
  life.Dispose();
  EXPECT_TRUE(ended);
}

TEST(Endings, WhatIsOnItsWayArrivesThoughTheSourceHasEnded) {
  Disposer life;
  Scheduler scheduler;
  ReactiveProperty<int> level(1);
  std::string heard;
  const auto listen = [&](const char* who, const Observable<int>& late) {
    late.Subscribe(
        life, [&, who](int) { heard += who; }, {}, [&] { heard += "|"; });
  };
  // First has already delivered its value and ended when these lines return, so what is pending
  // lives in the operators alone. The delay of 200 ms takes more than one frame of 0.1 seconds,
  // which puts d last.
  listen("d", Delay(scheduler, level.First(), 200));
  listen("f", DelayFrames(scheduler, level.First(), 1));
  listen("t", ThrottleFrame(scheduler, level.First()));
  EXPECT_EQ(heard, "");
  for (int i = 0; i < 3; ++i) scheduler.RunFrame(0.1);
  EXPECT_EQ(heard, "f|t|d|");
}

TEST(Endings, TheEndComesAfterAllValues) {
  Disposer life;
  Subject<int> trips;
  std::string heard;
  for (const char* who : {"a", "b"})
    trips.Subscribe(
        life,
        [&, who](int v) {
          heard += who + std::to_string(v) + " ";
          // The first listener completes the subject before the second has heard the value. The
          // second must still get 1 before its end, and the first hears its own end only after its
          // callback is done.
          trips.OnCompleted();
        },
        {}, [&, who] { heard += std::string(who) + "| "; });
  trips.OnNext(1);
  EXPECT_EQ(heard, "a1 a| b1 b| ");
}

TEST(Endings, EachSubscriberRemembersForItselfWhatItHeard) {
  Disposer life;
  Subject<int> clicks;
  // One stream, two subscribers: if the last value were remembered in the stream, the second would
  // take 1 for a repetition and the count would stay at 1.
  const auto changes = clicks.DistinctUntilChanged();
  int heard = 0;
  changes.Subscribe(life, [&] { ++heard; });
  changes.Subscribe(life, [&] { ++heard; });
  clicks.OnNext(1);
  EXPECT_EQ(heard, 2);
}

TEST(Endings, TheValueStaysWhatItWasWhileANewSubscriberSetsTheNext) {
  Disposer life;
  ReactiveProperty<std::string> name("a name that needs the heap, surely");
  std::string heard;
  name.Subscribe(life, [&](const std::string& v) {
    // Set calls this callback again from within, so the new name is noted first. The outer v must
    // still read the old name after that.
    if (v[0] == 'a') name.Set("the next name");
    heard += v + "|";
  });
  EXPECT_EQ(heard, "the next name|a name that needs the heap, surely|");
}

TEST(Endings, EntriesMayJoinWhileOthersAreSubscribed) {
  Disposer life;
  Subject<int> ship;
  ReactiveCollection<int> docks({1, 2});
  std::vector<int> heard;
  SubscribeForEachEntry(life, docks, [&](IDisposer& entry, int dock) {
    // Adds the third dock while the first is being subscribed. The count is 3 from then on, so it
    // happens once, and each dock must be visited exactly once.
    if (docks.Count() == 2) docks.Add(3);
    ship.Subscribe(entry, [&, dock](int) { heard.push_back(dock); });
  });
  ship.OnNext(0);
  EXPECT_THAT(heard, ElementsAre(1, 2, 3));
}

TEST(Endings, AnErrorInTheFirstValueIsOneOfTheCallback) {
  ExpectErrors errors;
  Disposer life;
  Subject<int> clicks;
  int heard = 0;
  clicks.StartWith(1).Subscribe(life, [&] {
    // The error is thrown during Subscribe, yet it goes to the error handler and not to the
    // caller. The subscription survives it and hears the 2.
    if (++heard == 1) throw std::runtime_error("early");
  });
  clicks.OnNext(2);
  EXPECT_EQ(heard, 2);
  EXPECT_THAT(errors.Texts(), ElementsAre("early"));
}

}  // namespace
}  // namespace varnholt
