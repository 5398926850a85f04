#pragma once
#include "game/cheats/AbstractCheatContainer.h"
#include "game/player/privacy/DataPrivacyProcessor.h"
#include "platform/consent/TestConsentPlatform.h"

namespace varnholt {

// What the player's answers are, as the device and the consent platform keep them, and a way to be asked anew
// at the next start.
class DataPrivacyCheatsContainer final : public AbstractCheatContainer {
 public:
  DataPrivacyCheatsContainer(IDisposer& life, CheatConsole& console, PreferenceStore& preferences,
                             DataPrivacyService& privacy, const DataPrivacyProcessor& processor,
                             const TestConsentPlatform& platform)
      : AbstractCheatContainer(life, console) {
    Category("DataPrivacy");
    Value("LiveRegulation",
          [&processor] { return EnumHelper<DataPrivacyRegulation>::NameOf(processor.GetRegulation()); });
    for (const char* key : DataPrivacyKeys::All)
      Value(key + std::string_view(DataPrivacyKeys::KeyRoot).size(), [&preferences, key]() -> std::string {
        if (!preferences.Has(key)) return "N/A";
        std::string text = preferences.Text(key);
        for (std::size_t end = 0; (end = text.find("},", end)) != text.npos; end += 3)
          text.insert(end + 2, "\n");  // each service on a line of its own
        return text.empty() ? std::to_string(preferences.Int(key)) : text;
      });
    Value("ConsentPlatform", [&platform] { return HeldBy(platform); });
    Switch(
        "DisableDataSharing", [&privacy] { return privacy.DataSharingDisabledByRemote(); },
        [&privacy](bool disabled) { privacy.SetDataSharingDisabledByRemote(disabled); });
    Key("ClearSettings", [&preferences] {
      for (const char* key : DataPrivacyKeys::All) preferences.Delete(key);
      preferences.Delete(TestConsentPlatform::kAnswer);
    });
  }

 private:
  static std::string HeldBy(const TestConsentPlatform& platform) {
    if (!platform.IsInitialized()) return "Not initialized";
    std::string all = "RulesetID: " + platform.RulesetId();
    for (const ServiceConsent& service : platform.Services())
      all += "\n" + service.TemplateId + ": " + LogText(service.Status);
    for (const TcfPurpose& purpose : platform.Purposes())
      all += "\nTCF " + std::to_string(purpose.Id) + ": " + LogText(purpose.Consent.value_or(false));
    return all;
  }
};

}  // namespace varnholt
