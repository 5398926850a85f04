#pragma once
#include "game/player/privacy/DataPrivacyProcessor.h"
#include "game/player/privacy/IDataPrivacySettingsModel.h"

namespace varnholt {

class DataPrivacySettingsModel final : public IDataPrivacySettingsModel {
 public:
  using Interfaces = Serves<IDataPrivacySettingsModel>;
  DataPrivacySettingsModel(DataPrivacyProcessor& processor, const DataPrivacyConfig& config)
      : _processor(processor), _config(config) {}
  IPromise<> Open() override { return _processor.ShowConsentPanel(); }
  bool IsAccountDeletionEnabled() const override { return _config.IsAccountDeletionEnabled; }

 private:
  DataPrivacyProcessor& _processor;
  const DataPrivacyConfig& _config;
};

}  // namespace varnholt
