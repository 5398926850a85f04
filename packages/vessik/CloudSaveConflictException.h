#pragma once
#include <fmt/format.h>

#include "packages/vessik/CloudSaveHeadDto.h"

namespace varnholt {

// Somebody else has saved the player's island since this device last heard of it.
class CloudSaveConflictException : public std::runtime_error {
 public:
  CloudSaveConflictException(CloudSaveMetaDataDto metaData, std::int32_t localVersion)
      : std::runtime_error(fmt::format("CloudSave Version conflict! Local: [{}] | Remote: [{}]", localVersion,
                                       metaData.SavegameVersion)),
        MetaDataDto(std::move(metaData)),
        LocalVersion(localVersion) {}
  const CloudSaveMetaDataDto MetaDataDto;
  const std::int32_t LocalVersion;
};

}  // namespace varnholt
