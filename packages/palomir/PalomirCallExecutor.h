#pragma once
#include "packages/palomir/IPalomirLogger.h"
#include "packages/palomir/PalomirServerCallRequest.h"
#include "packages/palomir/RequestResult.h"
#include "packages/remoteaccess/ICallExecutor.h"

namespace varnholt {

class PalomirCallExecutorFactory;

// Sends requests with one verb and reads the answers as T.
template <class T>
class PalomirCallExecutor final
    : public ICallExecutor<PalomirServerCallRequest, std::shared_ptr<const RequestResult<T>>> {
 public:
  using Result = std::shared_ptr<const RequestResult<T>>;
  PalomirCallExecutor(const PalomirCallExecutorFactory& wire, const char* verb) : _wire(wire), _verb(verb) {}
  const IReadOnlyReactiveProperty<bool>& CanBeExecuted() const override { return _canBeExecuted; }
  void ExecuteServerCall(const std::shared_ptr<PalomirServerCallRequest>& request,
                         const IProcess<Result>& process) override;

 private:
  const PalomirCallExecutorFactory& _wire;
  const char* _verb;
  ReactiveProperty<bool> _canBeExecuted{true};
};

// The game's way to its own servers: with its key, and timed.
class PalomirCallExecutorFactory {
 public:
  PalomirCallExecutorFactory(IPalomirLogger& log, WebClient& web, const RequestHealthTracker& health)
      : _log(log), _web(web), _health(health) {}

  template <class T>
  auto CreateHEAD() const {
    return std::make_shared<PalomirCallExecutor<T>>(*this, "HEAD");
  }
  template <class T>
  auto CreateGET() const {
    return std::make_shared<PalomirCallExecutor<T>>(*this, "GET");
  }
  template <class T>
  auto CreatePOST() const {
    return std::make_shared<PalomirCallExecutor<T>>(*this, "POST");
  }
  template <class T>
  auto CreatePUT() const {
    return std::make_shared<PalomirCallExecutor<T>>(*this, "PUT");
  }

  void Send(const char* verb, const std::shared_ptr<PalomirServerCallRequest>& request,
            std::function<void(const WebAnswer&)> answer) const;

 private:
  IPalomirLogger& _log;
  WebClient& _web;
  const RequestHealthTracker& _health;
};

template <class T>
void PalomirCallExecutor<T>::ExecuteServerCall(const std::shared_ptr<PalomirServerCallRequest>& request,
                                               const IProcess<Result>& process) {
  process.OnStart();
  _wire.Send(_verb, request, [process](const WebAnswer& answer) {
    if (answer.Failed()) return process.OnError(Exception::Make<PalomirRequestException>(answer));
    Result result;
    try {
      result = std::make_shared<const RequestResult<T>>(answer);
    } catch (...) {
      return process.OnError(Exception::Current());  // the body is none of what was asked for
    }
    process.OnSuccess(std::move(result));
  });
}

}  // namespace varnholt
