#pragma once
#include "base/container/Serves.h"
#include "packages/dataplatform/metadata/IMetadataModel.h"

namespace varnholt {

// Neither the player's progress nor the groups for tests stand beside each event: they have events of their
// own.
class ProgressMetadataService final : public IProgressMetadataService {
 public:
  using Interfaces = Serves<IProgressMetadataService>;
  JsonText GetProgressMetadata() const override { return {}; }
};
class AbTestMetadataService final : public IAbTestMetadataService {
 public:
  using Interfaces = Serves<IAbTestMetadataService>;
  JsonText CurrentAbTestMetadata() const override { return {}; }
};

class MetadataRegistrationModel final {
 public:
  MetadataRegistrationModel(IMetadataModel& metadata, const IProgressMetadataService& progress,
                            const IAbTestMetadataService& abTests) {
    metadata.AddOrReplaceProvider(progress);
    metadata.AddOrReplaceProvider(abTests);
  }
};

}  // namespace varnholt
