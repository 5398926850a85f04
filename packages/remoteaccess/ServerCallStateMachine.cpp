#include "packages/remoteaccess/ServerCallStateMachine.h"

#include <array>
#include <string_view>

namespace varnholt {
namespace {

constexpr std::array<std::string_view, 6> kNames{"Pending", "Sent", "Success", "Timeout", "Error", "Cancel"};
std::string_view NameOf(ServerCallState state) { return kNames[static_cast<std::size_t>(state)]; }

bool CanFollow(ServerCallState target, ServerCallState source) {
  using enum ServerCallState;
  switch (target) {
    case Sent:
      return source == Pending;
    case Timeout:
      return source == Sent;
    case Error:
      return source == Pending || source == Sent || source == Timeout;
    default:
      return source == Pending || source == Sent;
  }
}

}  // namespace

void ServerCallStateMachine::TryToTransitionInto(ServerCallState target) {
  if (CanFollow(target, _state.Value())) {
    _state.Set(target);
  } else {
    _logger.Warning(
        "Server Call tried to transition from state '{0}' to '{1}', but that transition is not defined.",
        NameOf(_state.Value()), NameOf(target));
  }
}

}  // namespace varnholt
