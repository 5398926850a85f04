#pragma once
#include "base/container/IDisposable.h"
#include "base/logging/Logger.h"
#include "base/reactive/CustomLifecycle.h"
#include "game/shell/IUserInfoService.h"
#include "packages/dataprivacy/DataPrivacyConfig.h"
#include "packages/dataprivacy/IDataPrivacyService.h"
#include "packages/palomir/IPalomirInstallationService.h"
#include "platform/crashes/CrashReportingSdk.h"

namespace varnholt {

// Lets the crash reporter hear of errors, and whose they are, for as long as the player agrees. Before the
// answer it isn't even started.
class CrashReportingService final : public IDisposable {
 public:
  struct Surroundings {
    CrashReportingSdk& Sdk;
    IMVPLogger& Log;
    const IUserInfoService& User;
    const IDataPrivacyService& Privacy;
    const DataPrivacyConfig& Config;
    const IPalomirInstallationService& Installation;
  };
  CrashReportingService(IDisposer& life, const Surroundings& around);
  const IReadOnlyReactiveProperty<bool>& Initialized() const { return _initialized; }
  void TellWhoPlays();
  void Dispose() override { Logger::CrashReporter = nullptr; }

 private:
  void Prepare();
  void Start();
  void ApplyConsent();

  IDisposer& _life;
  const Surroundings& _around;
  CustomLifecycle _consenting;
  ReactiveProperty<bool> _initialized;
};

// New players agree before they have an island. So the crash reporter hears of it as soon as its game begins.
struct CrashReportsOfTheIsland {
  explicit CrashReportsOfTheIsland(CrashReportingService& reports) { reports.TellWhoPlays(); }
};

}  // namespace varnholt
