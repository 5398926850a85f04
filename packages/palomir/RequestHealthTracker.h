#pragma once
#include <chrono>
#include <optional>
#include <string>

#include "base/reactive/Subject.h"

namespace varnholt {

// A request whose attempts are timed.
class ITrackableRequest {
 public:
  virtual ~ITrackableRequest() = default;
  virtual const std::string& Identifier() const = 0;
  virtual std::int32_t Retries() const = 0;  // as counted when the last attempt ended

 private:
  friend class RequestHealthTracker;
  using Clock = std::chrono::steady_clock;
  std::optional<Clock::time_point> _start, _stop;  // of the newest attempt
};

struct RequestStats {
  std::string Identifier;
  double DurationMs = 0;  // whole milliseconds
  std::int32_t Retries = 0;
};

// Tells how long servers take to answer.
class RequestHealthTracker {
 public:
  const Observable<RequestStats>& OnRequestTracked() const { return _onRequestTracked; }
  void StartRemoteCall(ITrackableRequest& request) const;
  // An answer that comes only when the next attempt is on its way ends the time of both.
  void StopRemoteCall(ITrackableRequest& request) const;

 private:
  Subject<RequestStats> _onRequestTracked;
};

}  // namespace varnholt
