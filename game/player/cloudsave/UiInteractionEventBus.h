#pragma once
#include "base/reactive/Subject.h"
#include "packages/dataplatform/payloads/UiInteractionPayload.h"

namespace varnholt {

// Passes on what the player touched, to whoever listens at that moment.
class UiInteractionEventBus {
 public:
  void Publish(const std::optional<UiInteractionPayload>& payload) const {
    if (payload) _events.OnNext(*payload);
  }
  const Observable<UiInteractionPayload>& OnEvent() const { return _events; }

 private:
  Subject<UiInteractionPayload> _events;
};

}  // namespace varnholt
