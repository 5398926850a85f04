#pragma once
#include <memory>

#include "base/reactive/ReactiveProperty.h"
#include "packages/remoteaccess/OperationProgress.h"

namespace varnholt {

// Knows how to perform one kind of request on the wire.
template <class TRequestData, class TResult>
class ICallExecutor {
 public:
  using RequestData = TRequestData;
  using Result = TResult;
  virtual ~ICallExecutor() = default;

  // Calls wait until this is true.
  virtual const IReadOnlyReactiveProperty<bool>& CanBeExecuted() const = 0;
  // Tells the process that it has begun, how far it is, and its result or error: now or later, on the main
  // thread. The process may be copied. When the last copy goes without a result, the call is cancelled.
  virtual void ExecuteServerCall(const std::shared_ptr<TRequestData>& requestData,
                                 const IProcess<TResult>& process) = 0;
};

// Lets calls begin at once, also while the executor isn't ready.
template <class TRequestData, class TResult>
class UnsafeCallExecutor final : public ICallExecutor<TRequestData, TResult> {
 public:
  explicit UnsafeCallExecutor(std::shared_ptr<ICallExecutor<TRequestData, TResult>> executor)
      : _executor(std::move(executor)) {}
  const IReadOnlyReactiveProperty<bool>& CanBeExecuted() const override { return _always; }
  void ExecuteServerCall(const std::shared_ptr<TRequestData>& requestData,
                         const IProcess<TResult>& process) override {
    _executor->ExecuteServerCall(requestData, process);
  }

 private:
  std::shared_ptr<ICallExecutor<TRequestData, TResult>> _executor;
  ReactiveProperty<bool> _always{true};
};

}  // namespace varnholt
