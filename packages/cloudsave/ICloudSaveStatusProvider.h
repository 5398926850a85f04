#pragma once
#include "base/reactive/ReactiveProperty.h"
#include "packages/cloudsave/CloudSaveStatus.h"
#include "packages/cloudsave/ISavegameMetaDataProvider.h"

namespace varnholt {

// What the last look at the cloud found.
class ICloudSaveStatusProvider {
 public:
  virtual ~ICloudSaveStatusProvider() = default;
  virtual const IReadOnlyReactiveProperty<CloudSaveStatus>& Status() const = 0;
  virtual const ISavegameMetaDataProvider& LocalMetaData() const = 0;
  virtual const ISavegameMetaDataProvider& RemoteMetaData() const = 0;
};

}  // namespace varnholt
