/*
 * Checks what listeners hear from an operation that reports start, progress, success or error,
 * both on its own and joined with others. Listen writes every event into one string, so an
 * expectation covers the order as well as the values, and Said hands that string over and empties
 * it for the next part.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "base/reactive/Disposer.h"
#include "packages/promises/Promise.h"
#include "packages/remoteaccess/OperationProgress.h"

namespace varnholt {
namespace {

using Operation = IOperationProgress<int>;

struct OperationProgressTest : testing::Test {
  // All that is heard of it, from now on.
  template <class T>
  void Listen(const IOperationProgress<T>& operation) {
    operation.Start().Subscribe(life, [this] { said += "start "; });
    operation.Progress().Subscribe(life, [this](float v) { said += testing::PrintToString(v) + " "; });
    operation.Success().Subscribe(life, [this](Pass<T> v) { said += "=" + testing::PrintToString(v) + " "; });
    operation.Error().Subscribe(life, [this](const Exception& e) { said += e.Message() + " "; });
  }
  std::string Said() { return std::exchange(said, {}); }
  const Exception storm = Exception::Make<std::runtime_error>("storm");
  Disposer life;
  IProcess<int> process;
  std::string said;
};

TEST_F(OperationProgressTest, TellsWhoComesLateWhatHasHappened) {
  Listen(OperationProgress::Create<int>([](const IProcess<int>& p) {
    p.OnStart();
    p.OnProgress(0.3f);
    p.OnSuccess(7);
  }));
  // A latecomer hears the latest progress only: success has raised 0.3 to 1, so 0.3 is missing.
  EXPECT_EQ(Said(), "start 1 =7 ");
  Listen(OperationProgress::Create<int>([](const auto&) { throw std::runtime_error("aground"); }));
  EXPECT_EQ(Said(), "0 aground ");
}

TEST_F(OperationProgressTest, TellsNothingTwiceAndNothingBeyondItsEnds) {
  Listen(Operation(process));
  // The listener first hears the current 0. Then -1 is clamped to 0 and, being no change, not told
  // again; 1.5 is clamped to 1.
  for (const float progress : {-1.f, 0.5f, 1.5f}) process.OnProgress(progress);
  for (int i = 0; i < 2; ++i) {
    process.OnStart();
    process.OnSuccess(7);
    process.OnError(storm);
  }
  EXPECT_EQ(Said(), "0 0.5 1 start =7 storm ");
}

TEST_F(OperationProgressTest, JoinsOneToAnother) {
  IProcess<std::string> second;
  const auto joined = OperationProgress::ContinueWith(
      life, Operation(process), [&](int) { return IOperationProgress<std::string>(second); });
  Listen(OperationProgress::Select(life, joined, [](const std::string& name) { return name.size(); }));
  process.OnStart();
  process.OnProgress(0.4f);
  process.OnSuccess(1);
  second.OnStart();
  second.OnProgress(0.5f);
  second.OnSuccess("Gull");
  // Each operation fills half of the progress: 0.4 becomes 0.2, the end of the first gives 0.5,
  // and 0.5 of the second gives 0.75. The second start is not told, and "Gull" arrives as its
  // length, 4.
  EXPECT_EQ(Said(), "0 start 0.2 0.5 0.75 1 =4 ");
}

TEST_F(OperationProgressTest, TurnsToAnotherAfterAnError) {
  IProcess<int> second;
  Listen(OperationProgress::ToFallback(life, Operation(process), [&] { return Operation(second); }));
  process.OnProgress(0.8f);
  process.OnError(storm);
  second.OnProgress(0.5f);
  second.OnSuccess(2);
  // The first operation counts in full until it fails. Then progress falls back from 0.8 to 0.5,
  // and the second fills the rest; storm itself is never heard.
  EXPECT_EQ(Said(), "0 0.8 0.5 0.75 1 =2 ");
}

TEST_F(OperationProgressTest, APromiseBeginsWhenItEnds) {
  Listen(OperationProgress::ToProgress(Promise::Resolve(3)));
  EXPECT_EQ(Said(), "start 1 =3 ");
  Listen(OperationProgress::ToProgress(Promise::Reject<int>(storm)));
  // Progress reaches 1 after a rejection too.
  EXPECT_EQ(Said(), "start 1 storm ");
  // The fallback has already finished before it is asked for, and its result is still passed on.
  process.OnStart();
  process.OnSuccess(4);
  Listen(OperationProgress::ToProgressWithFallback(life, Promise::Reject<int>(storm),
                                                   [&] { return Operation(process); }));
  EXPECT_EQ(Said(), "start 1 =4 ");
}

}  // namespace
}  // namespace varnholt
