#pragma once

namespace varnholt {

// What the settings offer about the player's data, at any time and in every country.
class IDataPrivacySettingsModel {
 public:
  virtual ~IDataPrivacySettingsModel() = default;
  virtual void Open() = 0;  // the uses of data, each with its switch
  virtual bool IsAccountDeletionEnabled() const = 0;
};

}  // namespace varnholt
