/*
 * Sends real requests to a local test server through a ServerCallQueue and checks which callback
 * gets the answer, then counts the retries a request allows. The server's reply depends on the
 * method: GET fails with 404, anything else succeeds with 201.
 */
#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "base/reactive/Disposer.h"
#include "packages/remoteaccess/EngineWebRequest.h"
#include "packages/remoteaccess/ServerCallQueue.h"
#include "tests/support/TestServer.h"

namespace varnholt {
namespace {

struct NoLog : IServerCallLogger {
  void Log(LogLevel, const IServerCallRequest*, const std::string&, const Exception&) override {}
};
struct Online : IConnectionProvider {
  const IReadOnlyReactiveProperty<bool>& IsConnected() const override { return yes; }
  ReactiveProperty<bool> yes{true};
};

TEST(EngineWebRequest, BringsTheAnswerOrTheReasonToWhoAsked) {
  std::string asked;
  TestServer server([&](const std::string& request) {
    asked = request;
    return request.starts_with("GET") ? "HTTP/1.1 404 Not Found\r\nContent-Length: 4\r\n\r\ngone"
                                      : "HTTP/1.1 201 Created\r\nContent-Length: 4\r\n\r\nmade";
  });
  Scheduler scheduler;
  Disposer life;
  WebClient client(scheduler);
  NoLog log;
  Online online;
  ServerCallQueue queue(life, scheduler, log, online);
  const auto executor = std::make_shared<EngineWebRequestCallExecutor>(client);
  std::string heard;
  // Sends one request and carries it to its end within a single frame. A plain number comes from
  // OnSuccess; one with "!" comes from OnError.
  const auto ask = [&](const EngineWebRequestData::Made& request) {
    queue.Request(executor, request)
        .OnSuccess(life,
                   [&](const auto& answer) {
                     heard = std::to_string(answer->ResponseCode) + answer->Response.value_or(" no body");
                   })
        .OnError(life, [&](const Exception& error) {
          heard = std::to_string(error.As<EngineWebRequestException>()->ResponseCode) + "!";
        });
    scheduler.AwaitErrands();
    scheduler.RunFrame(0.016);
    return heard;
  };
  EXPECT_EQ(ask(EngineWebRequestData::Post(server.Url(), "a=1 & 2")), "201made");
  // The body goes out percent-encoded: "=" as %3d, a space as %20 and "&" as %26.
  EXPECT_THAT(asked, testing::EndsWith("\r\n\r\na%3d1%20%26%202"));
  // A successful Delete has no Response, although the server sends "made" here too.
  EXPECT_EQ(ask(EngineWebRequestData::Delete(server.Url())), "201 no body");
  // Without retries the 404 is reported at once.
  EXPECT_EQ(ask(EngineWebRequestData::Get(server.Url(), {.maxRetries = 0})), "404!");
}

TEST(EngineWebRequest, IsTriedAgainAsOftenAsItSays) {
  const auto tries = [](std::int32_t most) {
    const auto request = EngineWebRequestData::Get("http://nowhere", {.maxRetries = most});
    int retries = 0;
    while (retries < 100 && request->ShouldRetryOnError({}, retries)) ++retries;
    return retries;
  };
  EXPECT_EQ(tries(0), 0);
  EXPECT_EQ(tries(3), 3);
  EXPECT_EQ(tries(-1), 100);
}

}  // namespace
}  // namespace varnholt
