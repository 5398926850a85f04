#pragma once
#include "packages/palomir/PalomirCallExecutor.h"
#include "packages/remoteaccess/ServerCallQueue.h"
#include "packages/vessik/VersionDesyncTracker.h"
#include "packages/vessik/VessikConfig.h"

namespace varnholt {

// The questions that the server of the islands answers.
class VessikSavegameConnection {
 public:
  using Call = IServerCall<std::shared_ptr<const RequestResult<EmptyPayload>>>;
  VessikSavegameConnection(IDisposer& life, const VessikConfig& config,
                           const PalomirCallExecutorFactory& executors, ServerCallQueue& calls,
                           VersionDesyncTracker& tracker)
      : _life(life), _config(config), _executors(executors), _calls(calls), _tracker(tracker) {}

  using Question = Call (VessikSavegameConnection::*)(const std::string& nubeloId);
  Call GetMetaData(const std::string& nubeloId);
  Call GetSavegame(const std::string& nubeloId);
  // With a version the server takes it only in the place of that one.
  Call UploadSavegame(const std::string& nubeloId, std::string savegame, const std::string& metaData,
                      std::int32_t version);

 private:
  std::shared_ptr<PalomirServerCallRequest> Ask(PalomirServerCallRequest::Content content) const;

  IDisposer& _life;
  const VessikConfig& _config;
  const PalomirCallExecutorFactory& _executors;
  ServerCallQueue& _calls;
  VersionDesyncTracker& _tracker;
};

}  // namespace varnholt
