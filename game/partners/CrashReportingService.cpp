#include "game/partners/CrashReportingService.h"

namespace varnholt {

CrashReportingService::CrashReportingService(IDisposer& life, const Surroundings& around)
    : _life(life), _around(around) {
  around.Sdk.CheckAndFixDependencies().Then(life, [this](std::int32_t status) {
    if (status == 0) return Start();
    _around.Log.Error("Could not resolve all crash reporter dependencies: {0}",
                      CrashReportingSdk::NameOf(status));
  });
}

void CrashReportingService::Start() {
  _around.Privacy.OnPrivacyStateChanged().StartWith({}).Subscribe(_life, [this] {
    _around.Sdk.SetAnalyticsCollection(_around.Privacy.GetConsentStatus(_around.Config.CrashReporting));
  });
  _around.Sdk.SetUserId(_around.User.SavegameId());
  _around.Account.NubeloId().Subscribe(
      _life, [this](const std::string& id) { _around.Sdk.SetCustomKey("NubeloId", id); });
  _initialized.Set(true);
  Logger::CrashReporter = &_around.Sdk;
}

}  // namespace varnholt
