#pragma once
#include "base/reactive/CombineLatest.h"
#include "packages/remoteaccess/ICallExecutor.h"
#include "packages/remoteaccess/IConnectionProvider.h"
#include "packages/remoteaccess/ServerCallCallbacks.h"
#include "packages/remoteaccess/ServerCallExecution.h"

namespace varnholt {

// All that the game asks of servers goes this way. A call waits until there is a network and its executor is
// ready; when an attempt fails, the request says whether and when to try again. Calls don't wait for each
// other. When the queue ends, nobody hears of them any more.
class ServerCallQueue {
 public:
  ServerCallQueue(IDisposer& life, Scheduler& time, IServerCallLogger& logger,
                  const IConnectionProvider& connection)
      : _life(life), _time(time), _logger(logger), _connection(connection) {}

  // Where everything is ready the attempt begins at once, and may have ended when this returns.
  template <class TExecutor>
  IServerCall<typename TExecutor::Result> Request(std::shared_ptr<TExecutor> executor,
                                                  std::shared_ptr<typename TExecutor::RequestData> request) {
    using T = typename TExecutor::Result;
    const ServerCallCallbacks<T> callbacks;
    const Observable<bool> ready = CombineUsingAnd(_connection.IsConnected(), executor->CanBeExecuted());
    const auto execute = [executor, request](const IProcess<T>& process) {
      executor->ExecuteServerCall(request, process);
    };
    DoServerCall(std::make_shared<const Call<T>>(Call<T>{ready, execute, request, callbacks}), 0);
    return callbacks;
  }

 private:
  template <class T>
  struct Call {
    Observable<bool> ready;
    typename ServerCallExecution<T>::Execute execute;
    std::shared_ptr<IServerCallRequest> request;
    ServerCallCallbacks<T> callbacks;
  };

  template <class T>
  void DoServerCall(const std::shared_ptr<const Call<T>>& call, std::int32_t retries) {
    const auto attempt = std::make_shared<SingleServerCall<T>>(_logger);
    call->callbacks.AddServerCall(_life, *attempt, call->request->NullIsValidResult());
    call->ready.IfTrue().First().Subscribe(_life, [this, call, attempt] {
      ServerCallExecution<T>::Start(_life, call->execute, call->request, attempt, _time, _logger);
    });

    const auto retry = [this, call, retries, &attempt = *attempt] {
      attempt.Dispose();
      const std::int64_t milliseconds = call->request->TimeUntilRetry().Ticks / TimeSpan::kPerMillisecond;
      _time.After(_life, milliseconds, [this, call, retries] { DoServerCall(call, retries + 1); });
    };
    attempt->OnTimeout(_life, [this, call, retries, retry, &attempt = *attempt] {
      if (const Exception error = JudgeTimeout(*call->request, retries))
        attempt.ToError(error);
      else
        retry();
    });
    attempt->OnError(_life, [this, call, retries, retry](const Exception& error) {
      if (IsWorthAnother(*call->request, error, retries))
        retry();
      else
        call->callbacks.ToError(error);
    });
  }

  // An error when the time-out was the last one.
  Exception JudgeTimeout(IServerCallRequest& request, std::int32_t retries);
  bool IsWorthAnother(IServerCallRequest& request, const Exception& error, std::int32_t retries);

  IDisposer& _life;
  Scheduler& _time;
  IServerCallLogger& _logger;
  const IConnectionProvider& _connection;
};

}  // namespace varnholt
