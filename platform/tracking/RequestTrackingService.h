#pragma once
#include "base/container/Serves.h"
#include "packages/promises/Promise.h"
#include "platform/PlatformSettings.h"
#include "platform/tracking/IRequestTrackingService.h"

namespace varnholt {

class RequestTrackingService final : public IRequestTrackingService {
 public:
  using Interfaces = Serves<IRequestTrackingService>;
  using Status = AppTrackingAuthorizationStatus;
  explicit RequestTrackingService(const PlatformSettings& settings)
      : _status(Known(settings.Tracking.CurrentStatus)), _answer(Known(settings.Tracking.Answer)) {}

  IPromise<Status> RequestTracking() override {
    if (_status == Status::NotDetermined) _status = _answer;
    return Promise::Resolve(_status);
  }
  Status CurrentStatus() const override { return _status; }

 private:
  static Status Known(Status status) {
    return status < Status::Error || status > Status::NotIos14 ? Status::Error : status;
  }
  Status _status;
  const Status _answer;
};

}  // namespace varnholt
