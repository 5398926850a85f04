#pragma once
#include "packages/promises/IPromise.h"

namespace varnholt {

// What the settings offer about the player's data, at any time and in every country.
class IDataPrivacySettingsModel {
 public:
  virtual ~IDataPrivacySettingsModel() = default;
  // The uses of data, each with its switch. Rejects when nobody can say now what they are.
  virtual IPromise<> Open() = 0;
  virtual bool IsAccountDeletionEnabled() const = 0;
};

}  // namespace varnholt
