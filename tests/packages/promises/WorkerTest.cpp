/*
 * Checks that jobs given to a Worker run off the main thread, while their answers arrive on it, in
 * the order asked, once the scheduler runs a frame.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "base/reactive/Disposer.h"
#include "packages/promises/Worker.h"

namespace varnholt {
namespace {

struct WorkerTest : testing::Test {
  void NextFrame() {
    // Waits for the jobs first, so the frame that follows can deliver their answers.
    scheduler.AwaitErrands();
    scheduler.RunFrame(0.016);
  }
  Scheduler scheduler;
  Disposer life;
  // Optional, so that a test can destroy the worker early.
  std::optional<Worker> worker{std::in_place, scheduler};
  std::string said;
};

TEST_F(WorkerTest, AnswersOnTheMainThreadInTheOrderAsked) {
  const auto main = std::this_thread::get_id();
  const auto say = [&](const std::string& text) {
    said += text;
    EXPECT_EQ(std::this_thread::get_id(), main);
  };
  for (const std::string text : {"sail ", "ho "})
    worker->Run([text, main] { return std::this_thread::get_id() == main ? "idle " : text; }).Then(life, say);
  worker->Run([] { throw std::runtime_error("aground"); })
      .Then(
          life, [] {}, [&](const Exception& e) { say(e.Message()); });
  EXPECT_EQ(said, "");
  NextFrame();
  EXPECT_EQ(said, "sail ho aground");
}

TEST_F(WorkerTest, DoesWhatItWasAskedForThoughNobodyListensAnyMore) {
  std::atomic<int> done = 0;
  for (int i = 0; i < 100; ++i) worker->Run([&done] { return ++done; }).Then([&] { said += "heard"; });
  // All 100 jobs are still carried out, but their answers are dropped.
  worker.reset();
  NextFrame();
  EXPECT_EQ(done, 100);
  EXPECT_EQ(said, "");
}

}  // namespace
}  // namespace varnholt
