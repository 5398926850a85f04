#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "base/reactive/Disposer.h"
#include "base/reactive/Subject.h"
#include "packages/promises/Bridges.h"
#include "packages/promises/Promise.h"
#include "tests/support/ExpectErrors.h"

namespace varnholt {
namespace {

using testing::ElementsAre;

// A promise that the test settles itself.
template <class A = int, class E = Exception>
struct Pending {
  std::optional<IResolver<A, E>> resolver;
  IPromise<A, E> promise = Promise::Create<A, E>([this](const IResolver<A, E>& r) { resolver = r; });
};
Exception Error(const char* text) { return Exception::Make<std::runtime_error>(text); }

TEST(Promise, HandlersRunInOrderAndOnlyTheFirstSettlementCounts) {
  std::string said;
  Pending<> ship;
  ship.promise.Then([&](int v) { said += "a" + std::to_string(v); }, [&] { said += "never"; });
  ship.promise.Then([&] {
    said += "b";
    ship.promise.Then([&] { said += "(at once)"; });
    ship.resolver->Resolve(9);
  });
  ship.promise.Then([&] { said += "c"; });
  ship.resolver->Resolve(7);
  ship.resolver->Reject(Error("late"));
  EXPECT_EQ(said, "a7b(at once)c");
}

TEST(Promise, ChainsReadInTheOrderTheyRun) {
  std::string said;
  Pending<> port;
  port.promise.ThenSelect([](int v) { return std::to_string(v * 2); })
      .ThenContinueWith([](const std::string& v) { return Promise::Resolve(v + "!"); })
      .Then([&](const std::string& v) { said += v; });
  port.promise.Then([&] { said += " then"; });
  port.resolver->Resolve(21);
  EXPECT_EQ(said, "42! then");
}

TEST(Promise, AnErrorStaysTheSameObjectOnEveryWay) {
  const Exception storm = Error("storm");
  Exception heard;
  Promise::Reject<int>(storm)
      .ThenSelect([](int v) { return v + 1; })
      .ThenContinueWith([] { return Promise::Resolve(); })
      .Finally([] {})
      .Handle([&](const Exception& e) { heard = e; });
  EXPECT_EQ(heard, storm);
  EXPECT_NE(heard.As<std::runtime_error>(), nullptr);

  Promise::Resolve(1).ThenSelect([&](int) -> int { storm.Throw(); }).Handle([&](const Exception& e) {
    heard = e;
  });
  EXPECT_EQ(heard.Message(), "storm");
}

enum class LoadError { NoFile, Damaged };

TEST(Promise, ReasonsKeepTheirTypeOrNeverArrive) {
  LoadError heard = LoadError::NoFile;
  const auto damaged = Promise::Reject<int, LoadError>(LoadError::Damaged);
  damaged.ThenSelect([](int v) { return v * 1.0; }).Handle([&](LoadError e) { heard = e; });
  EXPECT_EQ(heard, LoadError::Damaged);

  // Through the wider face it comes as an exception, and back.
  const IPromise<int> wide = damaged;
  heard = LoadError::NoFile;
  wide.ThenContinueWith([](int v) { return Promise::Resolve<int, LoadError>(v); }).Handle([&](LoadError e) {
    heard = e;
  });
  EXPECT_EQ(heard, LoadError::Damaged);

  // No reason can be made of this: it is reported, and the promise never settles.
  ExpectErrors errors;
  Promise::Resolve<int, LoadError>(1)
      .ThenSelect([](int) -> int { throw std::runtime_error("reef"); })
      .Then([](int) { FAIL(); }, [] { FAIL(); });
  EXPECT_THAT(errors.Texts(), ElementsAre("reef"));
}

TEST(Promise, AHandlersErrorReachesNobodyElse) {
  ExpectErrors errors;
  std::string said;
  Pending<> ship;
  ship.promise.Then([] { throw std::runtime_error("leak"); });
  ship.promise.Then([&] { said += "next"; });
  ship.resolver->Resolve(1);
  EXPECT_EQ(said, "next");
  EXPECT_THAT(errors.Texts(), ElementsAre("leak"));
}

TEST(Promise, HandlersFallSilentWithTheirOwner) {
  Disposer life;
  int heard = 0;
  Pending<> first, second;
  first.promise.Then(life, [&] { ++heard; });
  second.promise.Then(life, [&] { ++heard; });
  first.resolver->Resolve(1);
  life.Dispose();
  second.resolver->Resolve(1);
  EXPECT_EQ(heard, 1);
}

TEST(Promise, WhoHoldsItselfIsLetGoWithTheLastResolver) {
  std::weak_ptr<int> held;
  {
    Pending<> ship;
    auto cargo = std::make_shared<int>(1);
    held = cargo;
    ship.promise.Then([cargo, self = ship.promise] {});
  }
  EXPECT_TRUE(held.expired());
}

TEST(Promise, RecoversFiltersAndBranches) {
  std::vector<int> heard;
  const auto note = [&](int v) { heard.push_back(v); };
  const auto lost = Promise::Reject<int>(Error("lost"));
  lost.Catch([] { return 5; }).Then(note);
  lost.TryToCatch([] { return Promise::Resolve(6); }).Then(note);
  lost.Catch().Then([&](const auto& outcome) { note(outcome.IsValue() ? 1 : 7); });
  lost.FinallySelect([] { return 8; }).Then(note);
  Promise::Resolve(9).Where([](int v) { return v > 9; }).Handle([&](const Exception& e) {
    EXPECT_EQ(e.Message(), "Did not meet criteria");
    note(9);
  });
  Promise::Resolve(10).WaitFor([] { return Promise::Resolve(); }).Then(note);
  Promise::Resolve(true).ThenIfTrue([&] { note(11); }).ThenIfFalse([&] { note(-1); });
  Promise::Resolve(false)
      .ThenConditionally([] { return Promise::Resolve(-1); }, [] { return Promise::Resolve(12); })
      .Then(note);
  EXPECT_THAT(heard, ElementsAre(5, 6, 7, 8, 9, 10, 11, 12));
}

TEST(Combine, AnswersAsAsked) {
  Pending<> a, b;
  const std::vector<IPromise<int>> both{a.promise, b.promise};
  std::string said;
  const auto say = [&said](const char* who) {
    return [&said, who](const auto&... v) { said += who + testing::PrintToString(std::tuple(v...)) + " "; };
  };
  Combine::All(both).Then(say("all"));
  Combine::Race(both).Then(say("race"));
  Combine::With(a.promise, b.promise, [](int x, int y) { return x - y; }).Then(say("with"));
  b.resolver->Resolve(2);
  a.resolver->Resolve(5);
  EXPECT_EQ(said, "race(2) all({ 5, 2 }) with(3) ");

  Exception heard;
  Combine::Race<int, Exception>({}).Handle([&](const Exception& e) { heard = e; });
  EXPECT_NE(heard.As<EmptyRaceException>(), nullptr);
  const Exception storm = Error("storm");
  Combine::WaitAll(Promise::Reject(storm), Promise::Resolve()).Handle([&](const Exception& e) { heard = e; });
  EXPECT_EQ(heard, storm);
  Combine::WaitAll(Promise::Reject(storm), Promise::Reject(storm)).Handle([&](const Exception& e) {
    heard = e;
  });
  EXPECT_EQ(heard.As<AggregateException>()->Inner.size(), 2u);
}

TEST(Bridges, BetweenPromisesStreamsAndTime) {
  Disposer life;
  Scheduler scheduler;
  std::string said;
  Subject<int> trips;
  FirstToPromise(life, Observable<int>(trips)).Then([&](int v) { said += std::to_string(v); });
  trips.OnNext(3);
  trips.OnNext(4);
  ToObservable(Promise::Resolve(5))
      .Subscribe(
          life, [&](int v) { said += std::to_string(v); }, {}, [&] { said += "|"; });
  NewFrame(scheduler).Then([&] { said += "frame "; });
  Pending<> slow;
  Timeout(life, scheduler, slow.promise, 50).Handle([&](const Exception& e) { said += e.Message(); });
  EXPECT_EQ(said, "35|");
  scheduler.RunFrame(0.1);
  EXPECT_EQ(said, "35|frame The operation has timed out.");
}

}  // namespace
}  // namespace varnholt
