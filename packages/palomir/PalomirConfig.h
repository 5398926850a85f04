#pragma once
#include "base/records/Fields.h"
#include "base/time/TimeSpan.h"

namespace varnholt {

// How patient one is with a server.
struct RemoteAccessConfig {
  std::int32_t MaxRetryCount = 0;  // after errors; below 0: without end
  std::int32_t TimeoutSeconds = 30, TimeUntilRetrySeconds = 10;
  void Tell(Fields& f) {
    f("MaxRetryCount", MaxRetryCount);
    f("TimeoutSeconds", TimeoutSeconds);
    f("TimeUntilRetrySeconds", TimeUntilRetrySeconds);
  }
  TimeSpan Timeout() const { return TimeSpan::FromSeconds(TimeoutSeconds); }
  TimeSpan TimeUntilRetry() const { return TimeSpan::FromSeconds(TimeUntilRetrySeconds); }
};

// The server of the players' accounts. Others that are asked in the same way have another version.
struct PalomirConfig {
  std::string BaseUrl, ApiKey, GameId;
  RemoteAccessConfig RemoteAccess = {};
  std::string ApiVersion = "v2";

  std::string Address() const { return BaseUrl + "/" + ApiVersion + "/games/" + GameId; }
};

}  // namespace varnholt
