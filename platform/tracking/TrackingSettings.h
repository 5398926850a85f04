#pragma once
#include "platform/tracking/IRequestTrackingService.h"

namespace varnholt {

// What the phone says of itself and its player.
struct TrackingSettings {
  using Status = AppTrackingAuthorizationStatus;
  // Most phones allow it without a question. Others begin with 0, ask, and then have the player's answer.
  Status CurrentStatus = Status::Authorized, Answer = Status::Authorized;
  bool IsTrackingEnabled = false;
  std::string AdvertisingId;
  void Tell(Fields& f) {
    f("CurrentStatus", CurrentStatus);
    f("Answer", Answer);
    f("IsTrackingEnabled", IsTrackingEnabled);
    f("AdvertisingId", AdvertisingId);
  }
};

}  // namespace varnholt
