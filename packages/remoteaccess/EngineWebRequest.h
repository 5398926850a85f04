/*
 * Describes a plain web request together with its patience, and declares the executor that sends
 * it. The static functions make shared requests, whose type, address and body then stay fixed, so
 * each attempt sends the same. The patience answers the questions about time-outs and retries. A
 * failed answer travels as an exception that still carries the whole execution.
 */
#pragma once
#include <optional>
#include <stdexcept>

#include "packages/remoteaccess/ICallExecutor.h"
#include "packages/remoteaccess/IServerCallRequest.h"
#include "packages/remoteaccess/IWebRequestExecution.h"

namespace varnholt {

// The numbers serve as indices into the table of method names in ToWeb; a new type needs its entry
// there.
enum class EngineWebRequestType : std::int32_t { Get = 0, Head = 1, Post = 2, Put = 3, Delete = 4 };

struct WebPatience {
  std::int32_t maxRetries = -1;  // without end
  double timeOutInSeconds = 60, timeUntilRetryInSeconds = 30;
};

// A plain request to any web server:
//   _queue.Request(_executor, EngineWebRequestData::Get("https://…")).OnSuccess(…)
class EngineWebRequestData final : public IServerCallRequest {
 public:
  using Made = std::shared_ptr<EngineWebRequestData>;
  static Made Get(std::string url, WebPatience patience = {}) {
    return Make(EngineWebRequestType::Get, std::move(url), {}, patience);
  }
  static Made Head(std::string url, WebPatience patience = {}) {
    return Make(EngineWebRequestType::Head, std::move(url), {}, patience);
  }
  // As a form is sent.
  static Made Post(std::string url, std::string body, WebPatience patience = {}) {
    return Make(EngineWebRequestType::Post, std::move(url), std::move(body), patience);
  }
  static Made Put(std::string url, std::string body, WebPatience patience = {}) {
    return Make(EngineWebRequestType::Put, std::move(url), std::move(body), patience);
  }
  static Made Delete(std::string url, WebPatience patience = {}) {
    return Make(EngineWebRequestType::Delete, std::move(url), {}, patience);
  }

  EngineWebRequestData(EngineWebRequestType type, std::string url, std::string bodyData, WebPatience patience)
      : Type(type), Url(std::move(url)), BodyData(std::move(bodyData)), _patience(patience) {}
  const EngineWebRequestType Type;
  const std::string Url, BodyData;

  // Counts from the last progress and not from the start of the attempt: by default, 60 seconds
  // without a step.
  TimeSpan Timeout() const override { return TimeSpan::FromSeconds(_patience.timeOutInSeconds); }
  TimeSpan TimeUntilRetry() const override {
    return TimeSpan::FromSeconds(_patience.timeUntilRetryInSeconds);
  }
  bool ShouldRetryOnTimeout(std::int32_t retriesSoFar) override { return IsLeft(retriesSoFar); }
  // The kind of error makes no difference here; only the number of retries counts.
  bool ShouldRetryOnError(const Exception&, std::int32_t retriesSoFar) override {
    return IsLeft(retriesSoFar);
  }
  // Leaves out address and body, since this text goes to the log.
  std::string ToString() const override { return "EngineWebRequestData"; }

 private:
  static Made Make(EngineWebRequestType type, std::string url, std::string body, WebPatience patience) {
    return std::make_shared<EngineWebRequestData>(type, std::move(url), std::move(body), patience);
  }
  // With maxRetries 2, the counts 0 and 1 allow another attempt and 2 doesn't, which makes three
  // attempts in all. With 0 there is only the first; a negative number never runs out.
  bool IsLeft(std::int32_t retriesSoFar) const {
    return _patience.maxRetries < 0 || retriesSoFar < _patience.maxRetries;
  }
  WebPatience _patience;
};

// A server that didn't answer, or said no.
class EngineWebRequestException : public std::runtime_error, public IWebRequestExecution {
 public:
  // Copying the execution as a second base lets whoever catches the error read its status, as
  // IsExpectedFailure does.
  explicit EngineWebRequestException(const IWebRequestExecution& execution)
      : std::runtime_error(execution.Exception), IWebRequestExecution(execution) {}
};

class EngineWebRequestCallExecutor final
    : public ICallExecutor<EngineWebRequestData, std::shared_ptr<const IWebRequestExecution>> {
 public:
  // Keeps only a reference, so the client must outlive this executor.
  explicit EngineWebRequestCallExecutor(WebClient& web) : _web(web) {}
  const IReadOnlyReactiveProperty<bool>& CanBeExecuted() const override { return _canBeExecuted; }
  void ExecuteServerCall(const std::shared_ptr<EngineWebRequestData>& requestData,
                         const IProcess<Result>& process) override;

 private:
  WebClient& _web;
  ReactiveProperty<bool> _canBeExecuted{true};
};

}  // namespace varnholt
