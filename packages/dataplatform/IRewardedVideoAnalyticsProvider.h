#pragma once
#include "base/time/DateTime.h"
#include "packages/dataplatform/payloads/EventContext.h"

namespace varnholt {

// What an ad network tells of the video it has shown.
struct MediationInformation {
  std::string AdUnitIdentifier, NetworkName, CreativeIdentifier;
  double Revenue = 0;
};

struct OnRewardedVideoWatchedDto {
  std::string ADUnitIdentifier, ADNetwork, ADPlacement, CreativeIdentifier;
  double Revenue = 0;
  std::string ADFunnelId;
  EventContext Context;
};
struct OnRewardedVideoCrashedDto {
  std::string ADUnitIdentifier, ADNetwork, ADPlacement, CreativeIdentifier, ReasonForCrash;
  std::optional<double> Revenue;
  std::string ADFunnelId;
  EventContext Context;
};
struct OnRewardedVideoSkippedDto {
  std::string ADPlacement, SkipReason;
  EventContext Context;
};
struct OnRewardVideoRequestedDto {
  std::string ADPlacement, ADFunnelId;
  EventContext Context;
};
struct OnRewardVideoLoadFailedDto {
  std::string ADPlacement, ErrorCode, ErrorMessage, ADFunnelId;
  EventContext Context;
};
struct OnRewardVideoStartedDto {
  std::string ADPlacement, ADUnitIdentifier, ADNetwork, CreativeIdentifier, ADFunnelId;
  DateTime Timestamp;
  EventContext Context;
};

// Hears of each step of a rewarded video.
class IRewardedVideoAnalyticsProvider {
 public:
  virtual ~IRewardedVideoAnalyticsProvider() = default;
  virtual void OnRewardedVideoWatched(const OnRewardedVideoWatchedDto& video) = 0;
  virtual void OnRewardedVideoCrashed(const OnRewardedVideoCrashedDto& video) = 0;
  virtual void OnRewardedVideoSkipped(const OnRewardedVideoSkippedDto& video) = 0;
  virtual void OnRewardVideoRequested(const OnRewardVideoRequestedDto& video) = 0;
  virtual void OnRewardVideoLoadFailed(const OnRewardVideoLoadFailedDto& video) = 0;
  virtual void OnRewardVideoStarted(const OnRewardVideoStartedDto& video) = 0;
};

}  // namespace varnholt
