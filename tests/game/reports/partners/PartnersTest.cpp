#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "base/container/Context.h"
#include "engine/storage/PlayerPrefsService.h"
#include "game/player/privacy/AdvertiserIdentifierService.h"
#include "game/reports/partners/AttributionAnalyticsProvider.h"
#include "game/reports/partners/CrashReportingService.h"
#include "game/reports/partners/PartnersInstaller.h"
#include "game/reports/partners/SocialSdkService.h"
#include "packages/dataprivacy/DataPrivacyService.h"
#include "platform/tracking/MobileAdIdService.h"
#include "tests/support/Account.h"
#include "tests/support/EventSdk.h"
#include "tests/support/Logs.h"
#include "tests/support/TestFolder.h"

namespace varnholt {
namespace {

using testing::AllOf;
using testing::Contains;
using testing::ElementsAre;
using testing::Not;

struct User final : IUserInfoService {
  const IReadOnlyReactiveProperty<std::string>& GenerateUserId() const override { return id; }
  std::string SavegameId() const override { return savegame; }
  ReactiveProperty<std::string> id;
  std::string savegame;
};

class PartnersTest : public testing::Test {
 protected:
  PartnersTest() {
    _root.Instance(_scheduler);
    _root.Instance(_store);
    _root.Instance(_settings);
    _root.Instance(_settings.Privacy);
    _root.Instance(_build);
    _root.Instance<IMVPLogger>(_log);
    _root.Instance<ILogger>(_packageLog);
    _root.Instance<IUserInfoService>(_user);
    _root.Instance<IPalomirInstallationService>(_account);
    _root.Instance<IDataPlatformSdk>(_events);
    _root.Single<NativeDeviceId>();
    _root.Single<PlayerPrefsService>().As<IPlayerPrefs>();
    _root.Single<DataPrivacyStorage>();
    _root.Single<CachedDataPrivacyAnalyticsEventBus>();
    _root.Single<DataPrivacyService>();
    _root.Single<MobileAdIdService>();
    _root.Single<AttributionSdk>();
    _root.Single<CrashReportingSdk>();
    _root.Single<SocialSdk>();
    InstallPartners(_root);
  }
  ~PartnersTest() override { _root.End(); }

  void Agree(const std::string& service) {  // to none but this one
    _root.Get<DataPrivacyService>().SetConsentStatus(DataPrivacyRegulation::GDPR, {{service, true}}, false);
  }
  void Start() {
    _root.Start();
    Wait(2);
  }
  void Wait(double seconds) {
    for (; seconds > 0; seconds -= 0.1) _scheduler.RunFrame(0.1);
  }
  const std::deque<std::string>& Attribution() { return _root.Get<AttributionSdk>().Calls.Lines(); }
  const std::deque<std::string>& Social() { return _root.Get<SocialSdk>().Calls.Lines(); }
  std::deque<std::string> Crashes() { return _root.Get<CrashReportingSdk>().Calls().Lines(); }

  const TestFolder _folder;
  Scheduler _scheduler;
  PreferenceStore _store{_folder / "preferences.json"};
  PlatformSettings _settings;
  BuildKind _build;
  LogLines _log;
  NothingToLog _packageLog;
  User _user;
  Account _account;
  EventSdk _events;
  Context _root{"GameRoot"};
};

TEST_F(PartnersTest, AttributionHearsOfAVideoAsItKnowsThem) {
  Agree(_settings.Privacy.Attribution);
  Start();
  _root.Get<AttributionAnalyticsProvider>().TrackEvent(AnalyticsEventType::AdWatched);
  EXPECT_EQ(Attribution().back(), "SendEvent qx_ad_watched for_testing=True qx_success=true");
}

TEST_F(PartnersTest, AttributionTellsHowThePlayerCame) {
  _settings.Attribution = {"secret", "", R"({"qx_status": "Non-organic", "media_source": "beacon"})"};
  Agree("");
  Start();
  EXPECT_EQ(_root.Get<IPlayerPrefs>().MediaSource(), "") << "that is nobody's business yet";
  Agree(_settings.Privacy.Attribution);
  EXPECT_EQ(_root.Get<IPlayerPrefs>().Organic(), "Non-organic");
  EXPECT_EQ(_root.Get<IPlayerPrefs>().MediaSource(), "beacon");
  EXPECT_THAT(Attribution(), Not(Contains(testing::HasSubstr("secret"))));
  _root.Get<AttributionCallbackTracker>().onAppOpenAttribution(R"({"qx_status": null, "campaign": 7})");
  EXPECT_EQ(_root.Get<IPlayerPrefs>().Organic(), "");
  EXPECT_EQ(_root.Get<IPlayerPrefs>().MediaSource(), "beacon");
  Agree("");
  EXPECT_EQ(_root.Get<IPlayerPrefs>().MediaSource(), "");
}

TEST_F(PartnersTest, AttributionStartsWithTheAnswer) {
  Agree("");
  Start();
  EXPECT_THAT(Attribution(),
              ElementsAre("SetDebug True", "SetSharingFilterForAllPartners", "AnonymizeUser True",
                          "SetCustomerUserId ", "Init", "Start", testing::StartsWith("onConversionData")));
}

TEST_F(PartnersTest, CrashReportsFollowTheAnswerAndTheAccount) {
  Agree("");
  Start();
  CrashReportsOfTheIsland(_root.Get<CrashReportingService>());
  Agree(_settings.Privacy.CrashReporting);
  _account.OverrideNubeloId("4711");
  _user.savegame = "island";
  CrashReportsOfTheIsland(_root.Get<CrashReportingService>());
  EXPECT_THAT(Crashes(), ElementsAre("CheckAndFixDependencies", "SetAnalyticsCollection False", "SetUserId ",
                                     "SetCustomKey NubeloId ", "SetAnalyticsCollection True", "SetUserId ",
                                     "SetCustomKey NubeloId ", "SetUserId ", "SetCustomKey NubeloId 4711",
                                     "SetUserId island"));
  EXPECT_TRUE(Logger::CrashReporter);
  Agree("");
  _account.OverrideNubeloId("4712");
  EXPECT_THAT(_root.Get<CrashReportingSdk>().Calls().Last(3),
              "SetAnalyticsCollection False\nSetUserId \nSetCustomKey NubeloId ")
      << "who takes the answer back is forgotten";
  EXPECT_FALSE(Logger::CrashReporter);
  Agree(_settings.Privacy.CrashReporting);
  _root.End();
  EXPECT_FALSE(Logger::CrashReporter);
}

TEST_F(PartnersTest, WithoutWhatTheyNeedThereAreNoCrashReports) {
  _settings.Crashes.DependencyStatus = 1;
  Start();
  EXPECT_THAT(Crashes(), testing::IsEmpty()) << "nobody has answered yet";
  Agree("");
  EXPECT_THAT(Crashes(), ElementsAre("CheckAndFixDependencies"));
  EXPECT_THAT(_log.lines, ElementsAre("Could not resolve all crash reporter dependencies: UnavailableOther"));
  EXPECT_FALSE(Logger::CrashReporter);
}

TEST_F(PartnersTest, WhoeverWithdrawsWhileTheSocialNetworkStartsIsHeard) {
  Agree(_settings.Privacy.SocialSdk);
  _root.Start();
  Agree("");
  Wait(1);
  EXPECT_THAT(Social(),
              AllOf(Contains("SetAdvertiserTracking False"), Contains("SetDataProcessingOptions LDU 0 0")));
  _root.Get<SocialSdk>().HideGame(false);
  EXPECT_EQ(_scheduler.TimeScale(), 0);
  _root.Get<SocialSdk>().HideGame(true);
  EXPECT_EQ(_scheduler.TimeScale(), 1);
}

TEST_F(PartnersTest, TheLastAdvertisingNumberStaysUntilThePhoneTellsAnother) {
  _root.Get<IPlayerPrefs>().SetAdvertisingId("abc");
  Agree(_settings.Privacy.AdMediation);
  Start();
  auto& advertiser = _root.Get<IAdvertiserIdentifierService>();
  EXPECT_EQ(advertiser.AdvertisingId().Value(), "abc");
  _settings.Tracking.IsTrackingEnabled = true;
  _settings.Tracking.AdvertisingId = "def";
  advertiser.GetAdvertisementIdentifierAsync();
  EXPECT_EQ(_root.Get<IPlayerPrefs>().AdvertisingId(), "def");
}

}  // namespace
}  // namespace varnholt
