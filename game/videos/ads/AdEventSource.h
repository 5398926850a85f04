#pragma once
#include "base/reactive/Scheduler.h"
#include "game/reports/analytics/IAnalyticsBus.h"
#include "game/videos/ads/RewardedVideo.h"
#include "packages/dataplatform/payloads/AdPayloads.h"

namespace varnholt {

// Reports each video that was watched to its end.
class AdEventSource {
 public:
  AdEventSource(IAnalyticsBus& bus, const Scheduler& time) : _bus(bus), _time(time) {}
  void LogAdWatched(RewardedVideoPlacement placement, const AdResponse& response) {
    const IAdInfo video = response.Context.ValueOr(IAdInfo{});
    _bus.Publish(AdWatchedPayload{.AdUnitIdentifier = video.AdUnitIdentifier,
                                  .AdNetwork = video.NetworkName,
                                  .AdPlacement = EnumHelper<RewardedVideoPlacement>::NameOf(placement),
                                  .CreativeIdentifier = video.CreativeIdentifier,
                                  .Revenue = video.Revenue,
                                  .EventTriggeredTimestamp = _time.UtcNow(),
                                  .AdFunnelId = {},
                                  .Context = {}});
  }

 private:
  IAnalyticsBus& _bus;
  const Scheduler& _time;
};

}  // namespace varnholt
