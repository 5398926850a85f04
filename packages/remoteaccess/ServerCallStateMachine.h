#pragma once
#include <cstdint>

#include "base/reactive/ReactiveProperty.h"
#include "packages/remoteaccess/IServerCallLogger.h"

namespace varnholt {

enum class ServerCallState : std::int32_t {
  Pending = 0,
  Sent = 1,
  Success = 2,
  Timeout = 3,  // can still become an error
  Error = 4,
  Cancel = 5
};

// How far one attempt has come. An answer that comes too late, or twice, changes nothing: it is only warned
// of.
class ServerCallStateMachine {
 public:
  explicit ServerCallStateMachine(IServerCallLogger& logger) : _logger(logger) {}

  const IReadOnlyReactiveProperty<ServerCallState>& State() const { return _state; }
  void Send() { TryToTransitionInto(ServerCallState::Sent); }
  void Succeed() { TryToTransitionInto(ServerCallState::Success); }
  void Timeout() { TryToTransitionInto(ServerCallState::Timeout); }
  void Fail() { TryToTransitionInto(ServerCallState::Error); }
  void Cancel() { TryToTransitionInto(ServerCallState::Cancel); }

 private:
  void TryToTransitionInto(ServerCallState target);

  IServerCallLogger& _logger;
  ReactiveProperty<ServerCallState> _state{ServerCallState::Pending};
};

}  // namespace varnholt
