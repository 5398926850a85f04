#include "packages/palomir/RequestHealthTracker.h"

namespace varnholt {

void RequestHealthTracker::StartRemoteCall(ITrackableRequest& request) const {
  request._start = ITrackableRequest::Clock::now();
  request._stop.reset();
}

void RequestHealthTracker::StopRemoteCall(ITrackableRequest& request) const {
  if (!request._start) return;
  if (!request._stop) request._stop = ITrackableRequest::Clock::now();
  const auto duration =
      std::chrono::duration_cast<std::chrono::milliseconds>(*request._stop - *request._start);
  _onRequestTracked.OnNext({request.Identifier(), static_cast<double>(duration.count()), request.Retries()});
}

}  // namespace varnholt
