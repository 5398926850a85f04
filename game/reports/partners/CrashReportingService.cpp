/*
 * Brings up crash reporting in steps: wait for the privacy status, check the SDK's dependencies,
 * then follow the player's consent. Logger::CrashReporter is shared by the whole program and
 * doubles as the sign that reporting is allowed.
 */
#include "game/reports/partners/CrashReportingService.h"

namespace varnholt {

CrashReportingService::CrashReportingService(IDisposer& life, const Surroundings& around)
    : _life(life), _around(around), _consenting(life) {
  around.Privacy.IsStatusAvailable().IfTrue().First().Subscribe(life, [this] { Prepare(); });
}

void CrashReportingService::Prepare() {
  // Any status but 0 ends the start here: the error is logged and Initialized stays false.
  _around.Sdk.CheckAndFixDependencies().Then(_life, [this](std::int32_t status) {
    if (status == 0) return Start();
    _around.Log.Error("Could not resolve all crash reporter dependencies: {0}",
                      CrashReportingSdk::NameOf(status));
  });
}

void CrashReportingService::Start() {
  // StartWith applies the present consent at once, before Initialized turns true.
  _around.Privacy.OnPrivacyStateChanged().StartWith({}).Subscribe(_life, [this] { ApplyConsent(); });
  _initialized.Set(true);
}

// Without consent it hears neither of errors nor whose they are.
void CrashReportingService::ApplyConsent() {
  const bool consent = _around.Privacy.GetConsentStatus(_around.Config.CrashReporting);
  _around.Sdk.SetAnalyticsCollection(consent);
  Logger::CrashReporter = consent ? &_around.Sdk : nullptr;
  // Ends the subscription from the last time, so a withdrawn consent stops further ids and a
  // renewed one doesn't subscribe twice.
  _consenting.Reset();
  if (!consent) {  // it has to forget whose errors it was told
    _around.Sdk.SetUserId("");
    return _around.Sdk.SetCustomKey("NubeloId", "");
  }
  _around.Installation.NubeloId().Subscribe(_consenting, [this](const std::string& id) {
    TellWhoPlays();
    _around.Sdk.SetCustomKey("NubeloId", id);
  });
}

void CrashReportingService::TellWhoPlays() {
  // The pointer is null before the start and without consent, so this may be called at any time
  // and then does nothing.
  if (Logger::CrashReporter) _around.Sdk.SetUserId(_around.User.SavegameId());
}

}  // namespace varnholt
