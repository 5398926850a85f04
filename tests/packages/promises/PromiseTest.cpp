/*
 * Checks the contract of a single promise: when handlers run, how errors travel along a chain, who
 * owns what a handler has captured, and which ways of creating and recovering exist. Settling runs
 * the handlers synchronously and in order of registration, and a handler added to a settled
 * promise runs at once, so the tests read their results straight after the call. Several tests tie
 * handlers to a Disposer, whose end must silence them and free their captures. Errors that no
 * promise can carry are collected by ExpectErrors and compared as texts.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "base/reactive/Disposer.h"
#include "base/reactive/Observable.h"
#include "packages/promises/IDisposablePromise.h"
#include "packages/promises/PromiseFramework.h"
#include "tests/packages/promises/Pending.h"
#include "tests/support/ExpectErrors.h"

namespace varnholt {
namespace {

using testing::ElementsAre;

TEST(Promise, HandlersRunInOrderAndOnlyTheFirstSettlementCounts) {
  std::string said;
  Pending<> ship;
  ship.promise.Then([&](int v) { said += "a" + std::to_string(v); }, [&] { said += "never"; });
  ship.promise.Then([&] {
    said += "b";
    // The promise already counts as settled while its handlers run, so this one is called inside
    // "b" and before "c".
    ship.promise.Then([&] { said += "(at once)"; });
    // Resolving again from within a handler changes nothing, just like the late rejection below.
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
  // The whole chain hangs on the first handler of port, so it runs to its end before the second
  // one: 21 becomes "42", then "42!", and only then comes " then".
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
  // None of the steps before Handle may replace the error; comparing with storm checks for the
  // same object, not just the same message.
  Promise::Reject<int>(storm)
      .ThenSelect([](int v) { return v + 1; })
      .ThenContinueWith([] { return Promise::Resolve(); })
      .Finally([] {})
      .Handle([&](const Exception& e) { heard = e; });
  EXPECT_EQ(heard, storm);
  EXPECT_NE(heard.As<std::runtime_error>(), nullptr);

  // A function that throws rejects the promise it was to give a value for. Only the message is
  // compared here.
  Promise::Resolve(1).ThenSelect([&](int) -> int { storm.Throw(); }).Handle([&](const Exception& e) {
    heard = e;
  });
  EXPECT_EQ(heard.Message(), "storm");
}

enum class LoadError { NoFile, Damaged };

TEST(Promise, ReasonsKeepTheirTypeOrNeverArrive) {
  LoadError heard = LoadError::NoFile;
  const auto damaged = Promise::Reject<int, LoadError>(LoadError::Damaged);
  // The value type changes from int to double while the reason type stays LoadError, so the
  // handler takes a LoadError directly.
  damaged.ThenSelect([](int v) { return v * 1.0; }).Handle([&](LoadError e) { heard = e; });
  EXPECT_EQ(heard, LoadError::Damaged);

  // A promise that rejects with exceptions wraps it into one, and it comes out again.
  const IPromise<int> wide = damaged;
  // Reset, or the check below would pass with the value left over from the first part.
  heard = LoadError::NoFile;
  wide.ThenContinueWith([](int v) { return Promise::Resolve<int, LoadError>(v); }).Handle([&](LoadError e) {
    heard = e;
  });
  EXPECT_EQ(heard, LoadError::Damaged);

  // No reason can be made of this: it is reported, and the promise never settles.
  ExpectErrors errors;
  Disposer life;
  std::string report;
  PromiseFramework::OnUnhandledException().Subscribe(
      life, [&](const IUnhandledExceptionReport& r) { report = r.ToString(); });
  // The runtime_error cannot become a LoadError, so neither handler may run: either of them would
  // call FAIL.
  Promise::Resolve<int, LoadError>(1)
      .ThenSelect([](int) -> int { throw std::runtime_error("reef"); })
      .Then([](int) { FAIL(); }, [] { FAIL(); });
  EXPECT_THAT(errors.Texts(), ElementsAre("reef"));
  EXPECT_EQ(report, "Unhandled Exception for IPromise<int, LoadError>: reef");

  // Until somebody says how to make one.
  const Disposable registered = PromiseFramework::RegisterErrorTransformer<LoadError>(
      [](const Exception&) { return LoadError::Damaged; });
  heard = LoadError::NoFile;
  const auto fails = [&] {
    Promise::Resolve<int, LoadError>(1)
        .ThenSelect([]() -> int { throw std::runtime_error("fog"); })
        .Handle([&](LoadError e) { heard = e; });
  };
  fails();
  EXPECT_EQ(heard, LoadError::Damaged);
  registered->Dispose();
  fails();
  EXPECT_THAT(errors.Texts(), ElementsAre("reef", "fog"));
}

TEST(Promise, AHandlersErrorReachesNobodyElse) {
  ExpectErrors errors;
  std::string said;
  Pending<> ship;
  // The throwing handler stands first, so "next" shows that the remaining handlers still get their
  // turn.
  ship.promise.Then([] { throw std::runtime_error("leak"); });
  ship.promise.Then([&] { said += "next"; });
  ship.resolver->Resolve(1);
  EXPECT_EQ(said, "next");
  EXPECT_THAT(errors.Texts(), ElementsAre("leak"));
}

// Whatever a handler captured must be gone, and nothing be called any more.
TEST(Promise, HandlersEndWithTheirOwner) {
  Disposer life;
  std::string said;
  Pending<> first, second;
  // Each handler that captures cargo by value raises its use count, which makes visible whether a
  // handler has been destroyed or merely silenced.
  const auto cargo = std::make_shared<int>(1);
  // The same handlers go on both promises: first settles while life lasts, second only after it
  // has ended.
  for (const auto& promise : {first.promise, second.promise}) {
    promise
        .Then(
            life, [&, cargo] { said += "then "; }, [&] { said += "lost "; })
        .Handle(life, [&] { said += "handle "; });
    promise.Finally(life, [&, cargo] { said += "finally "; });
    promise.ThenSelect(life, [&, cargo](int v) { return said += std::to_string(v); }).Then([&] {
      said += " selected ";
    });
    promise.ThenContinueWith(life, [&, cargo] { return Promise::Resolve(); }).Then([&] {
      said += "continued";
    });
  }
  Pending<> lost;
  lost.promise.Catch(life, [&, cargo] { return 1; }).Then([&] { said += "caught"; });
  lost.promise.TryToCatch(life, [&, cargo] { return first.promise; }).Then([&] { said += "caught"; });
  first.resolver->Resolve(1);
  EXPECT_EQ(said, "then finally 1 selected continued");
  // The handlers on second and lost are still waiting and hold their copies.
  EXPECT_GT(cargo.use_count(), 1);
  life.Dispose();
  // Only the local pointer is left. Disposing must free the captures at once, without waiting for
  // the promises to settle.
  EXPECT_EQ(cargo.use_count(), 1);
  lost.resolver->Reject(Error("lost"));
  second.resolver->Resolve(1);
  // A handler given to an owner that has already ended is not called, even though the promise is
  // settled.
  second.promise.Then(life, [&] { said += "too late"; });
  EXPECT_EQ(said, "then finally 1 selected continued");
}

TEST(Promise, AHandlerMayDropThePromiseItIsGivenTo) {
  struct Panel {
    IPromise<int> answer = Promise::Resolve(1);
    Disposer life;
  };
  int heard = 0;
  auto panel = std::make_unique<Panel>();
  // The promise is already resolved, so the handler runs inside Then and destroys the promise and
  // the Disposer that this very call is using. The promise that Then returns must still resolve
  // for the next handler to count.
  panel->answer.Then(panel->life, [&] { panel.reset(); }).Then([&] { ++heard; });
  EXPECT_EQ(heard, 1);
}

TEST(Promise, WhoNoLongerWantsToKnow) {
  Pending<> ship;
  std::string said;
  const auto curious = CreateDisposablePromise(ship.promise);
  curious.Then([&] { said += "curious"; });
  ship.promise.Then([&] { said += "patient"; });
  // Disposing the wrapper silences what was attached through it and leaves the handlers of the
  // underlying promise alone.
  curious.Dispose();
  ship.resolver->Resolve(1);
  EXPECT_EQ(said, "patient");
}

TEST(Promise, AHandlerMayEndAllAroundIt) {
  Pending<> ship;
  int heard = 0;
  auto port = std::make_unique<Disposer>();
  auto quay = std::make_shared<Disposer>();
  // The first handler ends its own owner, the promise and the resolver in the middle of the
  // settlement. The second handler belongs to port and is skipped; the last two still run, so
  // heard goes 1, 2, 3.
  ship.promise.Then(*port, [&] {
    ++heard;
    port.reset();
    ship.promise = {};
    ship.resolver.reset();
  });
  ship.promise.Then(*port, [&] { ++heard; });
  ship.promise.Then([own = std::move(quay), &heard] { ++heard; });  // its memory goes with the handler
  ship.promise.Then([&] { ++heard; });
  ship.resolver->Resolve(1);
  EXPECT_EQ(heard, 3);
}

TEST(Promise, WhoHoldsItselfIsLetGoWithTheLastResolver) {
  const auto cargo = std::make_shared<int>(1);
  {
    Pending<> ship;
    // The handler holds the promise that holds the handler. Such a ring goes only because the
    // promise drops its handlers once no resolver is left to settle it.
    ship.promise.Then([cargo, self = ship.promise] {});
    ship.promise.ThenContinueWith([cargo, self = ship.promise] { return self; }).Then([cargo] {});
    // Four owners: the local pointer, this first handler, the continuation and the handler after
    // it.
    EXPECT_EQ(cargo.use_count(), 4);
  }
  EXPECT_EQ(cargo.use_count(), 1);
}

TEST(Promise, FollowsWhatAFunctionReturns) {
  Pending<std::string> answer;
  std::string said;
  // The outer promise is already resolved, but what follows waits for the promise that the
  // function returned.
  Promise::Resolve(1).ThenContinueWith([&] { return answer.promise; }).Then([&](const std::string& v) {
    said += v;
  });
  EXPECT_EQ(said, "");
  answer.resolver->Resolve("aye");
  EXPECT_EQ(said, "aye");

  const auto say = [&](const Exception& e) { said = e.Message(); };
  IPromise<int>().ThenSelect([](int v) { return v; }).Handle(say);
  EXPECT_EQ(said, "There is no promise to wait for");
  // An empty promise returned from a continuation becomes a rejection; the message names the value
  // type when there is one.
  Promise::Resolve().ThenContinueWith([] { return IPromise<>(); }).Handle(say);
  EXPECT_EQ(said, "A Continuation of IPromise returned null");
  Promise::Resolve().ThenContinueWith([] { return IPromise<Exception>(); }).Handle(say);
  EXPECT_EQ(said, "A Continuation of IPromise<Exception> returned null");
}

TEST(Promise, IsCreatedInEveryWay) {
  std::string said;
  const auto say = [&](const auto& v) { said += testing::PrintToString(v) + " "; };
  const auto lost = [&](const Exception& e) { said += e.Message() + " "; };
  // A function with two parameters gets two callables, one with a single parameter gets the
  // resolver itself. In both forms, whatever comes after the first settlement is ignored, a throw
  // included.
  Promise::Create<int>([](auto resolve, auto reject) {
    resolve(1);
    reject(Error("late"));
  }).Then(say, lost);
  Promise::Create<int>([](const IResolver<int>& resolver) {
    resolver.Resolve(2);
    throw std::runtime_error("ignored");
  }).Then(say, lost);
  Promise::Create([](const IResolver<>&) { throw std::runtime_error("thrown"); }).Handle(lost);
  const auto length = [](const Exception& e) { return int(e.Message().size()); };
  // The reason type is int, so length turns the thrown exception into one: "four" gives 4 and
  // "fives" gives 5.
  Promise::Create<int, int>([](const auto&) { throw std::runtime_error("four"); }, length).Handle(say);
  Promise::Create<int, int>([](auto, auto) { throw std::runtime_error("fives"); }, length).Handle(say);
  Promise::Create([](auto resolve, auto) { resolve(); }).Then([&] { said += "6 "; });
  Promise::Never<int>().Then(say, lost);
  EXPECT_EQ(said, "1 2 thrown 4 5 6 ");
}

TEST(Promise, RecoversFiltersAndBranches) {
  // Each way notes its own number from 5 to 12, so the list shows both what is missing and what
  // ran out of turn; a wrong branch would note 1 or -1.
  std::vector<int> heard;
  const auto note = [&](int v) { heard.push_back(v); };
  const auto lost = Promise::Reject<int>(Error("lost"));
  lost.Catch([] { return 5; }).Then(note);
  lost.TryToCatch([] { return Promise::Resolve(6); }).Then(note);
  // Catch without a function always resolves, with an outcome that tells value from error; here it
  // is an error, so 7.
  lost.Catch().Then([&](const auto& outcome) { note(outcome.IsValue() ? 1 : 7); });
  lost.FinallySelect([] { return 8; }).Then(note);
  Promise::Resolve(9).Where([](int v) { return v > 9; }).Handle([&](const Exception& e) {
    EXPECT_EQ(e.Message(), "Value '9' did not meet criteria");
    note(9);
  });
  // The value 10 passes through; the promise waited for only delays it.
  Promise::Resolve(10).WaitFor([] { return Promise::Resolve(); }).Then(note);
  Promise::Resolve(true).ThenIfTrue([&] { note(11); }).ThenIfFalse([&] { note(-1); });
  Promise::Resolve(false)
      .ThenConditionally([] { return Promise::Resolve(-1); }, [] { return Promise::Resolve(12); })
      .Then(note);
  EXPECT_THAT(heard, ElementsAre(5, 6, 7, 8, 9, 10, 11, 12));
}

}  // namespace
}  // namespace varnholt
