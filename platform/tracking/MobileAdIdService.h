#pragma once
#include <stdexcept>

#include "base/container/Serves.h"
#include "base/logging/LogCalls.h"
#include "packages/promises/Promise.h"
#include "platform/PlatformSettings.h"
#include "platform/tracking/IMobileAdIdService.h"

namespace varnholt {

class MobileAdIdService final : public IMobileAdIdService {
 public:
  using Interfaces = Serves<IMobileAdIdService>;
  explicit MobileAdIdService(const PlatformSettings& settings) : _phone(settings.Tracking) {}

  IPromise<std::string> GetAdId() override {
    if (_phone.IsTrackingEnabled && !_phone.AdvertisingId.empty())
      return Promise::Resolve(_phone.AdvertisingId);
    return Promise::Reject<std::string>(Exception::Make<std::runtime_error>(
        FormatMessage("trackingIsEnabled {0}; id = {1}; msg = {2}",
                      {LogText(_phone.IsTrackingEnabled), _phone.AdvertisingId, "asked a simulated phone"})));
  }

 private:
  const TrackingSettings& _phone;
};

}  // namespace varnholt
