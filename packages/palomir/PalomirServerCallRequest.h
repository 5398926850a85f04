#pragma once
#include "packages/palomir/PalomirConfig.h"
#include "packages/palomir/RequestHealthTracker.h"
#include "packages/remoteaccess/IServerCallRequest.h"

namespace varnholt {

// What is asked of a server that wants the game's key. The verb belongs to the executor:
//   _queue.Request(_executors.CreatePUT<EmptyPayload>(), request)
class PalomirServerCallRequest final : public IServerCallRequest, public ITrackableRequest {
 public:
  struct Content {
    std::string Endpoint;  // behind the server's address, such as /players
    std::string Json = {};
    std::vector<std::pair<std::string, std::string>> Headers = {};
    bool AlwaysRetryOnTimeout = false;
  };
  PalomirServerCallRequest(const PalomirConfig& config, Content content);

  const std::string Url, ApiKey, Json;
  const std::vector<std::pair<std::string, std::string>> Headers;

  // A player's number as one part of a path, whatever it holds.
  static std::string Segment(const std::string& id);

  const std::string& Identifier() const override { return _identifier; }
  std::int32_t Retries() const override { return _retries; }
  TimeSpan Timeout() const override { return _patience.Timeout(); }
  TimeSpan TimeUntilRetry() const override { return _patience.TimeUntilRetry(); }
  bool ShouldRetryOnTimeout(std::int32_t retriesSoFar) override;
  bool ShouldRetryOnError(const Exception& error, std::int32_t retriesSoFar) override;
  std::string ToString() const override { return "PalomirServerCallRequest"; }

 private:
  bool IsLeft(std::int32_t retriesSoFar) const;

  const std::string _identifier;
  const RemoteAccessConfig _patience;
  const bool _alwaysRetryOnTimeout;
  std::int32_t _retries = 0;
};

}  // namespace varnholt
