/*
 * Carries one attempt from the executor's process to the states of its SingleServerCall. Start
 * runs the executor, then listens to the process, then sets the time limit. The listening
 * functions share ownership of the execution, so its destructor runs once they are let go, and
 * that is where an abandoned attempt is noticed.
 */
#pragma once
#include <functional>
#include <memory>

#include "base/reactive/Scheduler.h"
#include "packages/promises/TextOf.h"
#include "packages/remoteaccess/OperationProgress.h"
#include "packages/remoteaccess/ServerCallExceptions.h"
#include "packages/remoteaccess/SingleServerCall.h"

namespace varnholt {

// Runs one attempt: lets the executor begin, and turns what it reports into the attempt's states. It lives as
// long as somebody could still report. An attempt that nobody can end any more is cancelled.
template <class T>
class ServerCallExecution {
 public:
  using Execute = std::function<void(const IProcess<T>&)>;

  static void Start(IDisposer& owner, const Execute& execute, std::shared_ptr<IServerCallRequest> request,
                    std::shared_ptr<SingleServerCall<T>> call, Scheduler& scheduler,
                    IServerCallLogger& logger) {
    logger.Trace(*request, "Trying to execute server call");
    const auto self = std::make_shared<ServerCallExecution>(std::move(request), std::move(call), logger);
    // The executor runs inside this call and may already report or throw. Nothing is lost by
    // listening afterwards, because the process keeps its last values and tells them to late
    // listeners.
    const IOperationProgress<T> progress = OperationProgress::Create<T>(execute);
    logger.Trace(*self->_request, "Server Call successfully executed. Waiting for a server response...");
    progress.Listen(
        owner, [self] { self->_call->ToSent(); }, [self](float value) { self->_call->Progress(value); },
        [self](Pass<T> result) { self->HandleServerResult(result); },
        [self](const Exception& error) { self->HandleError(error, "Server Execution"); });
    SetupTimeout(*self->_call, self->_request->Timeout(), scheduler);
  }

  ServerCallExecution(std::shared_ptr<IServerCallRequest> request, std::shared_ptr<SingleServerCall<T>> call,
                      IServerCallLogger& logger)
      : _request(std::move(request)), _call(std::move(call)), _logger(logger) {}
  ~ServerCallExecution() {
    // In any other state the attempt has already ended, and must not be cancelled on top.
    if (_call->State() == ServerCallState::Pending || _call->State() == ServerCallState::Sent)
      _call->ToCancel();
  }
  ServerCallExecution(const ServerCallExecution&) = delete;

 private:
  void HandleServerResult(Pass<T> result) {
    if (_call->State() == ServerCallState::Timeout) return;  // too late
    _logger.Trace(*_request, "Successfully extracted result: {0}", TextOf(result));
    // Null counts as an error unless the request allows it, and then takes the same way as a
    // failure of the executor.
    if (IsNull(result) && !_request->NullIsValidResult()) {
      HandleError(Exception::Make<ServerCallWithoutResultException<T>>(), "Result Extraction");
    } else {
      _call->ToSuccess(result);
    }
  }
  void HandleError(const Exception& error, std::string_view step) {
    // An error after the time-out no longer changes the attempt, but is still logged.
    if (_call->State() != ServerCallState::Timeout) _call->ToError(error);
    _logger.Error(*_request, error, "{0} occured during {1}", error.Message(), step);
  }

  // Each step forward gives the attempt the whole time again.
  static void SetupTimeout(SingleServerCall<T>& call, TimeSpan timeout, Scheduler& scheduler) {
    const std::int64_t milliseconds = timeout.Ticks / TimeSpan::kPerMillisecond;
    // The handler keeps the newest timer in watch and replaces it at each step. With 60 seconds,
    // progress after 50 moves the end to 110. Both handler and timer belong to the call's own
    // life, which is why they may hold it by reference.
    call.OnProgress(call.Life(), [&call, &scheduler, milliseconds, watch = Disposable()](float) mutable {
      if (watch) watch->Dispose();
      watch = scheduler.After(call.Life(), milliseconds, [&call] {
        // Only an attempt that was sent and is still open can time out; one that is pending or
        // over stays as it is.
        if (call.State() == ServerCallState::Sent) call.ToTimeout();
      });
    });
  }

  std::shared_ptr<IServerCallRequest> _request;
  std::shared_ptr<SingleServerCall<T>> _call;
  IServerCallLogger& _logger;
};

}  // namespace varnholt
