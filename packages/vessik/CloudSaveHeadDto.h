#pragma once
#include "base/time/DateTime.h"
#include "packages/palomir/RequestResult.h"

namespace varnholt {

// What a server says of the island that it keeps. What it leaves out, or writes so that nobody can read it,
// counts as not known. Only a version must be there: without one, somebody else has answered a look or an
// upload.
struct CloudSaveMetaDataDto {
  std::int32_t SavegameVersion = 0;  // counts the uploads
  DateTime LastModifiedAt;
  std::string CheckSum, MetaData;  // the latter as it came with the upload

  static CloudSaveMetaDataDto From(const IWebRequestExecution::Headers& headers);
};

struct CloudSaveHeadDto {
  bool SavegameExists = false;
  CloudSaveMetaDataDto MetaDataDto;

  static CloudSaveHeadDto From(const RequestResult<EmptyPayload>& answer);
};

}  // namespace varnholt
