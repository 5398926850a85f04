#pragma once
#include "packages/palomir/IPalomirLogger.h"
#include "packages/promises/Promise.h"
#include "packages/savegameframework/ISavegameLifecycleProvider.h"
#include "packages/vessik/CloudSaveHeadDto.h"
#include "packages/vessik/CloudSaveVersionStorage.h"
#include "packages/vessik/VessikSavegameConnection.h"

namespace varnholt {

// The player's island in the cloud. Whoever has no number yet is refused.
class VessikSavegameService {
 public:
  static constexpr std::size_t MetaDataMaxSizeBytes = 8000;
  VessikSavegameService(IDisposer& life, IPalomirLogger& log, VessikSavegameConnection& connection,
                        CloudSaveVersionStorage& versions, const ISavegameLifecycleProvider& savegames,
                        const IPalomirInstallationService& installation);

  IPromise<CloudSaveHeadDto> GetMetaData();
  IPromise<std::string> DownloadSavegameJson();
  // Replaces what is there; with a version only that one, and anything else is a CloudSaveConflictException.
  // The new version is remembered.
  IPromise<CloudSaveHeadDto> UploadSavegame(const std::string& savegame, const std::string& metaData,
                                            std::int32_t version);

 private:
  using Answer = std::shared_ptr<const RequestResult<EmptyPayload>>;
  const std::string& NubeloId(const char* asker) const;  // throws when there is none
  IPromise<Answer> Read(const char* asker, VessikSavegameConnection::Question question);
  Exception JudgeUpload(const Exception& error, const std::string& nubeloId, const std::string& before);
  void Recognise(const CloudSaveMetaDataDto& there, const std::string& nubeloId);

  IDisposer& _life;
  IPalomirLogger& _log;
  VessikSavegameConnection& _connection;
  CloudSaveVersionStorage& _versions;
  const IPalomirInstallationService& _installation;
};

}  // namespace varnholt
