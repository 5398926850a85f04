#pragma once
#include <stdexcept>

#include "packages/cloudsave/CloudSaveError.h"

namespace varnholt {

// What a promise of cloud save is rejected with:
//   if (const auto* failure = error.As<CloudSaveSyncException>()) Show(failure->Error);
class CloudSaveSyncException : public std::runtime_error {
 public:
  explicit CloudSaveSyncException(CloudSaveError error)
      : std::runtime_error("CloudSave Sync Error: " + EnumHelper<CloudSaveError>::NameOf(error)),
        Error(error) {}
  const CloudSaveError Error;
};

}  // namespace varnholt
