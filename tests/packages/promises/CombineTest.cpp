/*
 * Checks how several promises become one, and what the joined promise says when its parts resolve,
 * reject, never settle or are missing. Tests mostly hold promises open with Pending, attach
 * handlers that write into local strings or counters, and then settle the parts by hand. Handlers
 * run inside the settling call, so each expectation can follow directly, with no scheduler or
 * waiting in between. The parameterised test runs the same arrivals through four kinds of
 * combination; the others cover empty lists, mixed types, flattened errors and the order in which
 * handlers are told.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "packages/promises/Combine.h"
#include "tests/packages/promises/Pending.h"

namespace varnholt {
namespace {

using testing::ElementsAre;

// What each kind of combination says while three ships come home, or don't.
struct Voyage {
  const char* name;
  std::vector<int> settles;  // ships in order of arrival: 1, 2, 3; lost when negative
  const char *all, *race, *any, *aggregate;
};
class CombineVoyage : public testing::TestWithParam<Voyage> {};

TEST_P(CombineVoyage, AnswersAsAsked) {
  Pending<> ships[3];
  const std::vector<IPromise<int>> promises{ships[0].promise, ships[1].promise, ships[2].promise};
  std::string all, race, any, aggregate;
  // The returned handlers keep a reference to the string, so the four strings must outlive every
  // settlement below. A combination that never settles leaves its string empty, which is how the
  // table writes "no answer".
  const auto write = [](std::string& to) {
    return [&to](const auto& value) { to = testing::PrintToString(value); };
  };
  const auto lost = [](std::string& to) {
    return [&to](const Exception& error) {
      to = error.Message();
      // An aggregate also adds the messages it holds, in their stored order; for any other error
      // the cast gives null and the message stands alone.
      if (const auto* many = error.As<AggregateException>())
        for (const Exception& one : many->Inner) to += " " + one.Message();
    };
  };
  // All four listen to the same three promises before any of them settles, so what they hear
  // depends on the order of arrival alone.
  Promise::All(promises).Then(write(all), lost(all));
  Promise::Race(promises).Then(write(race), lost(race));
  Promise::Any(promises).Then(write(any), lost(any));
  Promise::Aggregate(promises).Then(write(aggregate), lost(aggregate));
  for (const int ship : GetParam().settles)
    if (ship > 0) {
      ships[ship - 1].resolver->Resolve(ship * 10);
    } else {
      // The sign marks a loss and the rest is the ship's number from 1: -2 rejects ships[1] with
      // the message "-2", while 3 resolves ships[2] with 30.
      ships[-ship - 1].resolver->Reject(Error(std::to_string(ship).c_str()));
    }
  EXPECT_EQ(all, GetParam().all);
  EXPECT_EQ(race, GetParam().race);
  EXPECT_EQ(any, GetParam().any);
  EXPECT_EQ(aggregate, GetParam().aggregate);
}

// In AllHome the ships arrive as 3, 1, 2, yet All lists 10, 20, 30 by position while Race takes
// the 30 that came first. In OneLost, Any passes over the loss and takes 30, and Aggregate hands
// on the single error unwrapped. In AllLost the errors are listed by position, not by arrival. In
// OneAtSea ship 3 never settles, so Aggregate stays silent although one loss is already known.
INSTANTIATE_TEST_SUITE_P(
    , CombineVoyage,
    testing::Values(Voyage{"AllHome", {3, 1, 2}, "{ 10, 20, 30 }", "30", "30", "{ 10, 20, 30 }"},
                    Voyage{"OneLost", {-2, 3, 1}, "-2", "-2", "30", "-2"},
                    Voyage{"AllLost",
                           {-3, -1, -2},
                           "-3",
                           "-3",
                           "One or more errors occurred. -1 -2 -3",
                           "One or more errors occurred. -1 -2 -3"},
                    Voyage{"OneAtSea", {-1, 2}, "-1", "-1", "20", ""}),
    [](const auto& info) { return info.param.name; });

TEST(Combine, NoPromisesAtAll) {
  const std::vector<IPromise<int>> none;
  Exception heard;
  const auto hear = [&](const Exception& e) { heard = e; };
  Promise::Race(none).Handle(hear);
  EXPECT_EQ(heard.Message(), "Trying to Race an empty list of Promises");
  Promise::Any(none).Handle(hear);
  // With nothing to try, Any still rejects, with an aggregate that has no inner errors.
  EXPECT_TRUE(heard.As<AggregateException>()->Inner.empty());
  bool resolved = false;
  // An empty All resolves at once with an empty list; the flag starts as false, so a handler that
  // never runs fails the test too.
  Promise::All(none).Then([&](const std::vector<int>& values) { resolved = values.empty(); });
  EXPECT_TRUE(resolved);
}

TEST(Combine, WhoWaitsForNoneIsToldSo) {
  // A default-constructed IPromise stands for no promise. It turns the whole combination into a
  // rejection, even beside one that has already resolved.
  const std::vector<IPromise<int>> missing{Promise::Resolve(1), {}};
  std::vector<std::string> heard;
  const auto hear = [&](const Exception& e) { heard.push_back(e.Message()); };
  Promise::All(missing).Handle(hear);
  Promise::Any(std::vector<IPromise<int>>(1)).Handle(hear);
  Promise::Aggregate(missing).Handle(hear);
  EXPECT_EQ(heard, std::vector<std::string>(3, "There is no promise to wait for"));
}

TEST(Combine, AnAggregateOfAggregatesIsOneList) {
  const Exception a = Error("a"), b = Error("b"), c = Error("c"), d = Error("d");
  const Exception all = AggregateException::Of({a, AggregateException::Of({c, d}), b});
  // The direct errors a and b come first and the nested c and d after them, although the nested
  // aggregate stood between them in the list.
  EXPECT_THAT(all.As<AggregateException>()->Inner, ElementsAre(a, b, c, d));
  // A single error comes back as itself, without an aggregate around it.
  EXPECT_EQ(AggregateException::Of({a}), a);
}

TEST(Combine, OutcomesInTheOrderOfTheList) {
  std::string said;
  // A rejection becomes an entry in the list here, so the joined promise resolves and Then is
  // called.
  Promise::AllSettled(std::vector{Promise::Resolve(1), Promise::Reject<int>(Error("lost"))})
      .Then([&](const auto& outcomes) {
        for (const auto& outcome : outcomes) said += outcome.ToString();
      });
  EXPECT_EQ(said, "{status: \"fulfilled\", value: 1}{status: \"rejected\", reason: lost}");
}

TEST(Combine, JoinsValuesOfDifferentTypes) {
  Pending<int> crew;
  Pending<std::string> name;
  std::string said;
  // Arguments keep the order of the list although name settles before crew. The double prints as
  // "0.500000" and is cut to "0.5", which gives "Gull" + "7" + "0.5" + "!".
  Promise::All(crew.promise, name.promise, Promise::Resolve(0.5), Promise::Resolve('!'),
               [](int n, const std::string& s, double d, char c) {
                 return s + std::to_string(n) + std::to_string(d).substr(0, 3) + c;
               })
      .Then([&](const std::string& joined) { said = joined; });
  name.resolver->Resolve("Gull");
  crew.resolver->Resolve(7);
  EXPECT_EQ(said, "Gull70.5!");

  // The first rejection decides at once, whoever is still at sea.
  Pending<int> atSea;
  Exception heard;
  const Exception storm = Error("storm");
  Promise::All(atSea.promise, Promise::Reject<int>(storm), [](int a, int b) {
    return a + b;
  }).Handle([&](const Exception& e) { heard = e; });
  EXPECT_EQ(heard, storm);

  // Of two that were lost before, the one named first.
  const Exception reef = Error("reef");
  Promise::CombineWith(Promise::Reject<int>(reef), Promise::Reject<int>(storm))
      .Handle([&](const Exception& e) { heard = e; });
  EXPECT_EQ(heard, reef);

  // One without a value leaves the other's.
  int value = 0;
  // The three cases add 1, 2 and 4, so the sum of 7 is reached only if each handler ran once with
  // the right value.
  Promise::CombineWith(Promise::Resolve(1), Promise::Resolve()).Then([&](int v) { value += v; });
  Promise::CombineWith(Promise::Resolve(), Promise::Resolve(2)).Then([&](int v) { value += v; });
  Promise::CombineWith(Promise::Resolve(), Promise::Resolve()).Then([&] { value += 4; });
  EXPECT_EQ(value, 7);
}

// Whoever waits for both is told before those who have asked later.
TEST(Combine, APairHasItsTurn) {
  Pending<> first, second;
  std::string said;
  // The pair listens to second before the plain handler does, so resolving second tells the pair
  // first.
  Promise::CombineWith(first.promise, second.promise).Then([&] { said += "both "; });
  second.promise.Then([&] { said += "second"; });
  first.resolver->Resolve(1);
  second.resolver->Resolve(2);
  EXPECT_EQ(said, "both second");
}

TEST(Combine, WaitsForBoth) {
  Pending<void> second;
  const Exception storm = Error("storm");
  Exception heard;
  Promise::WaitAll(Promise::Reject(storm), second.promise).Handle([&](const Exception& e) { heard = e; });
  // The rejection is known from the start but held back until the second promise settles too; an
  // Exception that was never assigned tests as false.
  EXPECT_FALSE(heard);
  second.resolver->Resolve();
  EXPECT_EQ(heard, storm);
}

}  // namespace
}  // namespace varnholt
