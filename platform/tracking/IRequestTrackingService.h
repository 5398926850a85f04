#pragma once
#include <cstdint>

#include "base/text/EnumHelper.h"
#include "packages/promises/IPromise.h"

namespace varnholt {

enum class AppTrackingAuthorizationStatus : std::int32_t {
  Error = -1,
  NotDetermined = 0,
  Restricted = 1,
  Denied = 2,
  Authorized = 3,
  NotIos14 = 4  // an older phone, which doesn't ask
};

template <>
inline constexpr EnumName<AppTrackingAuthorizationStatus> enumNames<AppTrackingAuthorizationStatus>[] = {
    {AppTrackingAuthorizationStatus::NotDetermined, "NotDetermined"},
    {AppTrackingAuthorizationStatus::Restricted, "Restricted"},
    {AppTrackingAuthorizationStatus::Denied, "Denied"},
    {AppTrackingAuthorizationStatus::Authorized, "Authorized"},
    {AppTrackingAuthorizationStatus::NotIos14, "NotIos14"},
    {AppTrackingAuthorizationStatus::Error, "Error"}};

// The phone's own question: may this game follow the player to other apps?
class IRequestTrackingService {
 public:
  virtual ~IRequestTrackingService() = default;
  virtual IPromise<AppTrackingAuthorizationStatus> RequestTracking() = 0;  // asks once; later it only answers
  virtual AppTrackingAuthorizationStatus CurrentStatus() const = 0;
};

}  // namespace varnholt
