#include <functional>
#include <gmock/gmock.h>
#include <gtest/gtest.h>
#include <memory>
#include <random>
#include <string>

#include "base/reactive/CustomLifecycle.h"
#include "base/reactive/Disposer.h"
#include "base/reactive/ReactiveProperty.h"
#include "base/reactive/ReplaySubject.h"
#include "base/reactive/Subject.h"
#include "tests/support/ExpectErrors.h"

namespace varnholt {
namespace {

struct Trace {
  std::string text;
  template <class T>
  void operator()(const char* who, const T& value) {
    text += who + testing::PrintToString(value) + " ";
  }
  std::string Take() { return std::exchange(text, {}); }
};

TEST(ReactiveProperty, EachSubscriberHearsAllValuesInOrderAlsoWhenACallbackSetsIt) {
  Trace trace;
  Disposer life;
  ReactiveProperty<int> level(0);
  level.Subscribe(life, [&](int v) { trace("a", v); });
  level.Subscribe(life, [&](int v) {
    trace("b", v);
    if (v == 1) {
      level.Set(2);
      EXPECT_EQ(level.Value(), 2);
    }
  });
  level.Subscribe(life, [&](int v) { trace("c", v); });
  trace.Take();
  level.Set(1);
  EXPECT_EQ(trace.Take(), "a1 b1 a2 b2 c1 c2 ");
}

TEST(ReactiveProperty, ReferencesStayGoodAfterANestedSet) {
  Disposer life;
  ReactiveProperty<std::string> name("-");
  std::string heard;
  name.Subscribe(life, [&](const std::string& v) {
    if (v.size() == 40) name.Set(std::string(50, 'y'));
    heard += std::to_string(v.size()) + " ";
  });
  name.Set(std::string(40, 'x'));
  EXPECT_EQ(heard, "1 50 40 ");
  EXPECT_EQ(name.Value(), std::string(50, 'y'));
}

TEST(ReactiveProperty, LeavingAndJoiningInsideACallback) {
  Trace trace;
  Disposer life;
  ReactiveProperty<int> level(0);
  Disposable b, c;
  level.Subscribe(life, [&](int v) {
    trace("a", v);
    if (v != 1) return;
    b->Dispose();
    level.Subscribe(life, [&](int w) { trace("new", w); });
  });
  b = level.Subscribe(life, [&](int v) { trace("b", v); });
  c = level.Subscribe(life, [&](int v) {
    trace("c", v);
    if (v == 2) c->Dispose();
  });
  trace.Take();
  for (const int v : {1, 2, 3}) level.Set(v);
  EXPECT_EQ(trace.Take(), "a1 new1 c1 a2 c2 new2 a3 new3 ");
}

TEST(ReactiveProperty, TellsEqualValuesOnlyWhenForced) {
  Trace trace;
  Disposer life;
  ReactiveProperty<double> cash(std::nan(""));
  cash.Subscribe(life, [&](double) { trace("", 0); });
  cash.Set(std::nan(""));
  EXPECT_EQ(trace.Take(), "0 ");
  cash.SetForced(std::nan(""));
  EXPECT_EQ(trace.Take(), "0 ");
}

TEST(ReactiveProperty, ItsListenerAndItselfMayGoWhileItTells) {
  struct Ship {
    Disposer life;
    ReactiveProperty<int> level;
    std::string name = "a name that needs the heap, surely";
  };
  auto* ship = new Ship;
  std::string after;
  ship->level.Subscribe(ship->life, [&, ship](int v) {
    if (v == 0) return;
    CallbackScope::Later([ship] { delete ship; });
    ship->life.Dispose();
    after = ship->name;
  });
  ship->level.Subscribe(ship->life, [&](int v) {
    if (v) after = "must not be heard";
  });
  auto level = ship->level;
  level.Set(1);
  EXPECT_EQ(after, "a name that needs the heap, surely");

  auto last = std::make_unique<ReactiveProperty<int>>(0);
  Disposer life;
  int heard = 0;
  last->Subscribe(life, [&](int v) {
    ++heard;
    if (v) last.reset();
  });
  last->Subscribe(life, [&](int) { ++heard; });
  last->Set(1);
  EXPECT_EQ(heard, 4);
}

TEST(CustomLifecycle, CanBeResetInItsOwnCallback) {
  Disposer life;
  CustomLifecycle run(life);
  ReactiveProperty<bool> expired(false);
  int runs = 0;
  std::function<void()> start = [&] {
    run.Reset();
    ++runs;
    expired.Set(false);
    expired.IfTrue().First().Subscribe(run, [&] { start(); });
  };
  start();
  for (int i = 0; i < 3; ++i) expired.Set(true);
  EXPECT_EQ(runs, 4);
}

TEST(CustomLifecycle, WhatAnEndingAddsBelongsToTheNextRound) {
  std::string ended;
  Disposer life;
  CustomLifecycle run(life);
  const auto addAnother = [&](const char* name) {
    OnDisposal(run, [&, name] {
      ended += name;
      OnDisposal(run, [&] { ended += "n"; });
    });
  };
  addAnother("a");
  run.Reset();
  EXPECT_EQ(ended, "a");
  addAnother("b");
  life.Dispose();  // now newcomers end at once
  EXPECT_EQ(ended, "anbn");
  run.Reset();
  EXPECT_EQ(ended, "anbn");
}

TEST(DisposerType, HasAColouredName) {
  EXPECT_EQ(ToColoredDisposerName(DisposerType::SubContext), "<color=#E66600FF>SubContext</color>");
  EXPECT_THROW(ToColoredDisposerName(DisposerType(5)), std::out_of_range);
}

TEST(Disposer, EndsInOrderEvenWhenOneThrowsAndEndsNewcomersAtOnce) {
  ExpectErrors errors;
  std::string ended;
  Disposer life;
  OnDisposal(life, [&] { ended += "a"; });
  OnDisposal(life, [&] {
    ended += "b";
    throw std::runtime_error("leak");
  });
  OnDisposal(life, [&] { ended += "c"; });
  life.Dispose();
  life.Dispose();
  OnDisposal(life, [&] { ended += "d"; });
  EXPECT_EQ(ended, "abcd");
  EXPECT_THAT(errors.Texts(), testing::ElementsAre("leak"));
}

TEST(Observable, OneSubscribersErrorReachesNeitherTheSetterNorTheOthers) {
  ExpectErrors errors;
  Disposer life;
  ReactiveProperty<int> cash(5);
  auto rich = ToProperty<bool>(cash.Select([](int c) { return c > 10; }), life);
  Trace trace;
  rich.Subscribe(life, [&](bool r) {
    trace("r", r);
    if (r) throw std::runtime_error("too rich");
  });
  rich.Subscribe(life, [&](bool r) { trace("s", r); });
  for (const int c : {6, 20, 30}) cash.Set(c);
  EXPECT_EQ(trace.Take(), "rfalse sfalse rtrue strue ");
  EXPECT_THAT(errors.Texts(), testing::ElementsAre("too rich"));
}

TEST(Subject, EndsOnceAndTellsLatecomers) {
  Trace trace;
  Disposer life;
  Subject<int> trips;
  const auto listen = [&] {
    trips.Subscribe(
        life, [&](int v) { trace("", v); }, [&](std::exception_ptr) { trace("error", 0); },
        [&] { trace("end", 0); });
  };
  listen();
  trips.OnNext(1);
  trips.OnCompleted();
  trips.OnNext(2);
  trips.OnCompleted();
  EXPECT_EQ(trace.Take(), "1 end0 ");
  listen();
  EXPECT_EQ(trace.Take(), "end0 ");

  ExpectErrors errors;
  Subject<int> broken;
  broken.Select([](int v) { return v + 1; }).Subscribe(life, [](int) {});
  broken.OnError(std::make_exception_ptr(std::runtime_error("aground")));
  EXPECT_THAT(errors.Texts(), testing::ElementsAre("aground"));
}

TEST(ReplaySubject, TellsOldValuesFirst) {
  Trace trace;
  Disposer life;
  ReplaySubject<int> all, last(1);
  for (const int v : {1, 2}) {
    all.OnNext(v);
    last.OnNext(v);
  }
  all.Subscribe(life, [&](int v) {
    trace("all", v);
    if (v == 1) all.OnNext(3);
  });
  last.Subscribe(life, [&](int v) { trace("last", v); });
  EXPECT_EQ(trace.Take(), "all1 all2 all3 last2 ");
}

// Callbacks set, join and leave at random. Whoever is subscribed hears every value after it joined, once and
// in order.
TEST(ReactiveProperty, SurvivesRandomCallbacks) {
  for (unsigned seed = 1; seed <= 300; ++seed) {
    std::mt19937 random(seed);
    const auto chance = [&](unsigned n) { return random() % n == 0; };
    ReactiveProperty<int> level(0);
    Disposer life;
    int next = 0, depth = 0;
    struct Listener {
      int last;
      bool on = true;
      Disposable handle;
    };
    std::vector<std::unique_ptr<Listener>> all;
    bool right = true;
    std::function<void()> act;
    const auto join = [&] {
      Listener* who = all.emplace_back(new Listener{level.Value() - 1, true, {}}).get();
      who->handle = level.Subscribe(life, [&, who](int v) {
        if ((!who->on && who->handle) || v != who->last + 1) right = false;
        who->last = v;
        if (depth >= 4) return;
        ++depth;
        act();
        --depth;
      });
      if (!who->on) who->handle->Dispose();
    };
    const auto allAreCurrent = [&] {
      for (auto& who : all)
        if (who->on && who->handle && who->last != level.Value()) right = false;
    };
    act = [&] {
      if (chance(6) && next < 200) {
        level.Set(++next);
        allAreCurrent();
      }
      if (chance(6) && all.size() < 40) join();
      if (chance(5) && !all.empty()) {
        auto& who = *all[random() % all.size()];
        who.on = false;
        if (who.handle) who.handle->Dispose();
      }
      if (chance(9) && next < 200) level.Set(++next);
    };
    for (int i = 0; i < 5; ++i) join();
    for (int i = 0; i < 30; ++i) {
      level.Set(++next);
      act();
    }
    allAreCurrent();
    ASSERT_TRUE(right) << "seed " << seed;
  }
}

}  // namespace
}  // namespace varnholt
