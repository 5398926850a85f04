/*
 * Checks how ServerCallQueue sends, repeats, times out and ends calls, against a server, network
 * and logbook that the test controls. A Question sets how patient a call is, Server keeps each
 * attempt's process so that the test can answer it whenever it likes, and the callbacks write what
 * they hear into one list. Time passes only through Wait, which runs scheduler frames, so half a
 * minute of time-out costs no real waiting. Question::alive shows whether ended calls have been
 * let go, and the last test mixes all faults over ten thousand calls.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>
#include <random>

#include "base/reactive/Disposer.h"
#include "packages/remoteaccess/ServerCallQueue.h"

namespace varnholt {
namespace {

using testing::ElementsAre;
using testing::IsEmpty;

// More retries than any test here gets to, so a call with this limit does not run out of them.
constexpr int kForever = 1000;

// As patient as the test says; it counts how many of its kind are still remembered by anybody.
struct Question : IServerCallRequest {
  explicit Question(int retriesOnTimeout = 0, int retriesOnError = 0, bool nullIsValid = false)
      : onTimeout(retriesOnTimeout), onError(retriesOnError), nullIsValid(nullIsValid) {
    ++alive;
  }
  ~Question() override { --alive; }
  TimeSpan Timeout() const override { return TimeSpan::FromSeconds(30); }
  bool NullIsValidResult() const override { return nullIsValid; }
  // The count is of retries already made: with a limit of 0 the first question is 0 < 0, so there
  // is no second attempt.
  bool ShouldRetryOnTimeout(std::int32_t retries) override { return retries < onTimeout; }
  bool ShouldRetryOnError(const Exception&, std::int32_t retries) override { return retries < onError; }
  TimeSpan TimeUntilRetry() const override { return TimeSpan::FromSeconds(10); }
  std::string ToString() const override { return "the question"; }
  static inline int alive = 0;
  int onTimeout, onError;
  bool nullIsValid;
  int number = 0;
};
using Answer = std::shared_ptr<std::string>;

// A server that the test answers for.
struct Server : ICallExecutor<Question, Answer> {
  const IReadOnlyReactiveProperty<bool>& CanBeExecuted() const override { return ready; }
  void ExecuteServerCall(const std::shared_ptr<Question>& question,
                         const IProcess<Answer>& process) override {
    // Keeping the process keeps the attempt open. Clearing this list therefore cancels a call that
    // nobody else can answer.
    asked.push_back(process);
    order.push_back(question->number);
    if (answer) answer(process);
  }
  ReactiveProperty<bool> ready{true};
  std::vector<IProcess<Answer>> asked;
  std::vector<int> order;
  // By default the server takes the call and says no more, which leaves the rest to the test or to
  // the time-out.
  std::function<void(const IProcess<Answer>&)> answer = [](const auto& process) { process.OnStart(); };
};

struct Logbook : IServerCallLogger {
  void Log(LogLevel level, const IServerCallRequest*, const std::string& message, const Exception&) override {
    // Lines below Warning are dropped, so routine messages don't disturb the expectations.
    if (level >= LogLevel::Warning) lines.push_back(message);
  }
  std::vector<std::string> lines;
};

struct Network : IConnectionProvider {
  const IReadOnlyReactiveProperty<bool>& IsConnected() const override { return connected; }
  ReactiveProperty<bool> connected{true};
};

struct ServerCallQueueTest : testing::Test {
  // What a caller hears, in order.
  void Ask(std::shared_ptr<Question> question = std::make_shared<Question>()) {
    Listen(queue.Request(server, std::move(question)));
  }
  void Listen(const IServerCall<Answer>& call) {
    call.OnSent(caller, [this] { heard.push_back("sent"); })
        .OnSuccess(
            caller, [this](const Answer& a) { heard.push_back(a ? *a : "nothing"); }, true)
        .OnError(caller, [this](const Exception& e) { heard.push_back(e.Message()); })
        .OnTimeout(caller, [this] { heard.push_back("late"); })
        .OnCancel(caller, [this] { heard.push_back("cancelled"); });
  }
  void Wait(int seconds) {
    // Ten frames of 0.1 seconds make one simulated second.
    for (int i = 0; i < seconds * 10; ++i) scheduler.RunFrame(0.1);
  }
  static Answer Say(const char* text) { return std::make_shared<std::string>(text); }
  static Exception Error(const char* text) { return Exception::Make<std::runtime_error>(text); }

  Scheduler scheduler;
  Network network;
  Logbook log;
  Disposer life, caller;
  // Built from the four members before it, so they must stay declared above it: members are
  // constructed in that order and destroyed in reverse.
  ServerCallQueue queue{life, scheduler, log, network};
  std::shared_ptr<Server> server = std::make_shared<Server>();
  std::vector<std::string> heard;
};

TEST_F(ServerCallQueueTest, AnAnswerBeforeAnybodyListensIsHeardToo) {
  // The server answers while Request is still running, before Listen can attach a callback; both
  // events must be kept for it.
  server->answer = [](const auto& process) {
    process.OnStart();
    process.OnSuccess(Say("aye"));
  };
  Ask();
  EXPECT_THAT(heard, ElementsAre("sent", "aye"));
  // Twice the time-out passes, and a call that has ended stays silent.
  Wait(60);
  EXPECT_THAT(heard, ElementsAre("sent", "aye"));
}

TEST_F(ServerCallQueueTest, WaitsForTheNetworkAndItsExecutorTogether) {
  network.connected.Set(false);
  Ask();
  Ask();
  // From here on, one of the two conditions is false at every step, so nothing may be sent
  // although each of them becomes true once.
  server->ready.Set(false);
  network.connected.Set(true);
  network.connected.Set(false);
  server->ready.Set(true);
  // Far longer than the time-out of 30 seconds, yet nobody hears "late": the time-out does not run
  // for a call that has not been sent.
  Wait(100);
  EXPECT_THAT(server->asked, IsEmpty());
  EXPECT_THAT(heard, IsEmpty());
  network.connected.Set(true);
  EXPECT_EQ(server->asked.size(), 2u);
}

TEST_F(ServerCallQueueTest, TheRequestDecidesHowOftenItIsTried) {
  const std::string lost = "Server Call timed out 1 times, but will not be retried anymore.\nthe question";
  const struct {
    const char* name;
    int onTimeout, onError;
    int mute;  // attempts that get no answer; the others fail
    std::vector<std::string> heard;
  } cases[] = {
      {"no second try", 0, 0, 0, {"sent", "storm"}},
      {"two retries after errors", 0, 2, 0, {"sent", "sent", "sent", "storm"}},
      {"a time-out that is the last", 0, 0, 1, {"sent", "late", lost}},
      {"a time-out, judged as an error", 0, 1, 1, {"sent", "late", "sent", "storm"}},
      {"time-outs without end",
       kForever,
       0,
       3,
       {"sent", "late", "sent", "late", "sent", "late", "sent", "storm"}},
  };
  for (const auto& c : cases) {
    SCOPED_TRACE(c.name);
    heard.clear();
    server->asked.clear();
    server->answer = [&](const auto& process) {
      process.OnStart();
      // This attempt is already in asked, so the size is its number: with mute = 1 the first
      // attempt stays silent and the second fails.
      if (server->asked.size() > static_cast<std::size_t>(c.mute)) process.OnError(Error("storm"));
    };
    Ask(std::make_shared<Question>(c.onTimeout, c.onError));
    // Enough for the longest case: three time-outs of 30 seconds, each with 10 seconds until the
    // retry, make 120.
    Wait(200);
    EXPECT_EQ(heard, c.heard);
  }
}

TEST_F(ServerCallQueueTest, TriesAgainOnlyAfterAWhileAndWithTheNetwork) {
  server->answer = [](const auto& process) { process.OnError(Error("storm")); };
  Ask(std::make_shared<Question>(0, kForever));
  Wait(9);
  EXPECT_EQ(server->asked.size(), 1u);
  network.connected.Set(false);
  // The retry falls due after 10 seconds but is held back while the network is down, and goes out
  // as soon as it returns.
  Wait(20);
  EXPECT_EQ(server->asked.size(), 1u);
  network.connected.Set(true);
  EXPECT_EQ(server->asked.size(), 2u);
}

TEST_F(ServerCallQueueTest, AnAnswerThatComesTooLateIsNobodys) {
  Ask(std::make_shared<Question>(1));
  // 30 seconds until the time-out and 10 until the retry, so after 41 the second attempt is on its
  // way.
  Wait(41);
  ASSERT_EQ(server->asked.size(), 2u);
  // The first attempt is over, so its answer is ignored although the call itself is still open.
  server->asked[0].OnSuccess(Say("late answer"));
  server->asked[1].OnSuccess(Say("answer"));
  EXPECT_THAT(heard, ElementsAre("sent", "late", "sent", "answer"));
}

TEST_F(ServerCallQueueTest, WhatMovesIsGivenMoreTime) {
  Ask();
  // Each progress starts the 30 seconds anew: the call is 75 seconds old after the last one and
  // still open 29 seconds later.
  for (const float progress : {0.1f, 0.2f, 0.3f}) {
    Wait(25);
    server->asked[0].OnProgress(progress);
  }
  Wait(29);
  EXPECT_THAT(heard, ElementsAre("sent"));
  Wait(2);
  // Now 31 seconds have gone by without progress, which adds "late" and the final error to "sent".
  EXPECT_EQ(heard.size(), 3u);
}

TEST_F(ServerCallQueueTest, AMissingAnswerIsAnErrorUnlessItIsAllowed) {
  server->answer = [](const auto& process) { process.OnSuccess(nullptr); };
  Ask();
  Ask(std::make_shared<Question>(0, 0, true));
  EXPECT_THAT(heard, ElementsAre(testing::StartsWith("Received null result, although"), "nothing"));
}

TEST_F(ServerCallQueueTest, AServerOutOfServiceIsNoErrorOfOurs) {
  server->answer = [](const auto& process) { process.OnError(Error("503 ServiceUnavailable")); };
  Ask();
  // One failure leaves two lines; their order doesn't matter here.
  EXPECT_THAT(log.lines,
              testing::UnorderedElementsAre("Server Call failed with exception 503 ServiceUnavailable",
                                            "503 ServiceUnavailable occured during Server Execution"));
}

TEST_F(ServerCallQueueTest, NobodyHearsOfItAfterItsEnd) {
  // Three calls are brought into three different states, so that the end of the queue's owner
  // meets each of them.
  Ask(std::make_shared<Question>(0, kForever));  // on the wire
  server->answer = [](const auto& process) { process.OnError(Error("storm")); };
  Ask(std::make_shared<Question>(0, kForever));  // waits for the next attempt
  network.connected.Set(false);
  Ask();  // waits for the network
  heard.clear();
  life.Dispose();
  network.connected.Set(true);
  server->asked[0].OnSuccess(Say("answer"));
  Wait(60);
  Ask();
  EXPECT_THAT(heard, IsEmpty());
  // Only the first two were ever sent: neither the call that waited for the network nor the one
  // made after the end reaches the server.
  EXPECT_EQ(server->asked.size(), 2u);
  // The kept processes go first; after that nothing may hold a question any more.
  server->asked.clear();
  EXPECT_EQ(Question::alive, 0);
}

TEST_F(ServerCallQueueTest, AForgottenCallIsCancelled) {
  Ask();
  EXPECT_THAT(heard, ElementsAre("sent"));
  server->asked.clear();
  EXPECT_THAT(heard, ElementsAre("sent", "cancelled"));
}

// No answer, half an answer, an error, a slow one, one that comes twice or after its time: each call ends
// once, and nothing of it stays.
TEST_F(ServerCallQueueTest, TenThousandCallsWithFaultsEndOnceEach) {
  constexpr int kCalls = 10000;
  // A fixed seed, so every run meets the same faults.
  std::minstd_rand random(7);
  std::vector<std::pair<int, IProcess<Answer>>> slow;  // with the frame in which it answers
  int frame = 0;
  // Counts the ends of each call. Success, error and cancellation all count, since a call may end
  // in any of these ways but only once.
  std::vector<int> ends(kCalls);
  server->answer = [&](const auto& process) {
    process.OnStart();
    const int fault = static_cast<int>(random() % 6);
    if (fault == 0) process.OnError(Error("500"));
    if (fault == 1) process.OnProgress(0.5f);  // and no more
    if (fault == 2) process.OnSuccess(Say("at once"));
    // Half of the attempts answer up to 599 frames later, almost 60 seconds, so some of these
    // answers come after the time-out.
    if (fault > 2) slow.emplace_back(frame + static_cast<int>(random() % 600), process);
    // Drops the copy just stored, so that only slow keeps a process for later. The parameter is a
    // separate reference and not an element of the list.
    server->asked.clear();
  };
  network.connected.Set(false);
  for (int i = 0; i < kCalls; ++i) {
    const auto question = std::make_shared<Question>(1, 2);
    question->number = i;
    queue.Request(server, question)
        .OnSuccess(caller, [&ends, i] { ++ends[i]; })
        .OnError(caller, [&ends, i] { ++ends[i]; })
        .OnCancel(caller, [&ends, i] { ++ends[i]; });
  }
  // With the network down every question is still waiting in the queue.
  EXPECT_EQ(Question::alive, kCalls);
  network.connected.Set(true);
  // Every call has been sent once and no retry is due yet, so the numbers must be exactly in the
  // order of asking.
  EXPECT_EQ(server->order.size(), static_cast<std::size_t>(kCalls));
  EXPECT_TRUE(std::is_sorted(server->order.begin(), server->order.end())) << "first come, first served";
  for (; frame < 3000; ++frame) {
    std::erase_if(slow, [&](const auto& one) {
      if (one.first > frame) return false;
      // Two of three frame numbers bring an answer followed by an error, which must not count as a
      // second end; the others bring the error alone.
      if (one.first % 3) one.second.OnSuccess(Say("later"));
      one.second.OnError(Error("twice"));
      return true;
    });
    // Every ten seconds the network goes up or down at random, so sending and retrying are
    // interrupted as well.
    if (frame % 100 == 50) network.connected.Set(random() % 2);
    scheduler.RunFrame(0.1);
  }
  network.connected.Set(true);
  // A call has at most three attempts of 30 seconds with two waits of 10 between them, 110 in all,
  // so 200 let every call finish.
  Wait(200);
  // Lets go of processes that were never answered, or they could keep their questions alive.
  slow.clear();
  EXPECT_THAT(ends, testing::Each(1));
  EXPECT_EQ(Question::alive, 0);
  // No time-out or retry of an ended call may be left behind in the scheduler.
  EXPECT_EQ(scheduler.Waiting(), 0u);
}

}  // namespace
}  // namespace varnholt
