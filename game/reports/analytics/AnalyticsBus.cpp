#include "game/reports/analytics/AnalyticsBus.h"

#include <fmt/format.h>

namespace varnholt {

void AnalyticsBus::Publish(const IDataPlatformPayload& payload) {
  if (payload.GetEventName().empty())
    _log.Critical(fmt::format("GetEventName for {} is empty or null for payload: {}",
                              payload.PayloadType().Name(), payload.Json().Text));
  _dataPlatform.Publish(payload);
}

}  // namespace varnholt
