#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "base/container/Context.h"
#include "base/logging/DefaultLogger.h"
#include "base/logging/LogConsole.h"
#include "base/logging/Logger.h"
#include "engine/storage/PlayerPrefsService.h"
#include "game/reports/partners/AttributionAnalyticsProvider.h"
#include "game/reports/partners/PartnersInstaller.h"
#include "game/shell/IUserInfoService.h"
#include "packages/dataprivacy/DataPrivacyService.h"
#include "platform/crashes/CrashReportingSdk.h"
#include "platform/social/SocialSdk.h"
#include "platform/tracking/MobileAdIdService.h"
#include "tests/support/Account.h"
#include "tests/support/EventSdk.h"
#include "tests/support/TestFolder.h"

namespace varnholt {
namespace {

struct User final : IUserInfoService {
  using Interfaces = Serves<IUserInfoService>;
  const IReadOnlyReactiveProperty<std::string>& GenerateUserId() const override { return id; }
  std::string SavegameId() const override { return "my-island"; }
  ReactiveProperty<std::string> id;
};

// All who would like to know something of the player, on a phone that would tell everything.
struct Partners {
  Partners() {
    settings.Tracking.IsTrackingEnabled = true;
    settings.Tracking.AdvertisingId = "38400000";
    root.Instance(scheduler);
    root.Instance(preferences);
    root.Instance(settings);
    root.Instance(settings.Privacy);
    root.Instance(build);
    root.Instance<IDataPlatformSdk>(events);
    root.Single<Logger>();
    root.Single<DefaultLogger>();
    root.Single<PlayerPrefsService>().As<IPlayerPrefs>();
    root.Single<NativeDeviceId>();
    root.Single<User>();
    root.Single<Account>();
    root.Single<DataPrivacyStorage>();
    root.Single<CachedDataPrivacyAnalyticsEventBus>();
    root.Single<DataPrivacyService>();
    root.Single<MobileAdIdService>();
    root.Single<AttributionSdk>();
    root.Single<CrashReportingSdk>();
    root.Single<SocialSdk>();
    InstallPartners(root);
    root.Start();
  }
  ~Partners() { root.End(); }

  // Something happens that each of them would like to hear of. Says who does, one letter each.
  std::string Listening() {
    for (int frame = 0; frame < 3; ++frame) scheduler.RunFrame(0.1);
    const auto tell = [](const SdkCalls& calls, std::size_t from, const char* what) {
      return std::any_of(calls.Lines().begin() + static_cast<std::ptrdiff_t>(from), calls.Lines().end(),
                         [what](const std::string& line) { return line.starts_with(what); });
    };
    auto& attribution = root.Get<AttributionSdk>().Calls;
    const std::size_t before = attribution.Lines().size();
    root.Get<AttributionAnalyticsProvider>().TrackEvent(AnalyticsEventType::DockBought5);
    const std::size_t crashesBefore = root.Get<CrashReportingSdk>().Calls().Lines().size();
    root.Get<IMVPLogger>().Error("A mast broke");

    std::string who;
    if (!root.Get<IPlayerPrefs>().AdvertisingId().empty()) who += "V";
    if (tell(attribution, before, "SendEvent")) who += "A";
    const SdkCalls& social = root.Get<SocialSdk>().Calls;
    const auto last =
        std::find_if(social.Lines().rbegin(), social.Lines().rend(),
                     [](const std::string& line) { return line.starts_with("SetAutoLogAppEvents"); });
    if (last != social.Lines().rend() && last->ends_with("True")) who += "S";
    if (tell(root.Get<CrashReportingSdk>().Calls(), crashesBefore, "RecordException")) who += "C";
    return who;
  }
  void Answer(const std::string& who) {
    const DataPrivacyConfig& id = settings.Privacy;
    const auto says = [&who](char letter) { return who.find(letter) != who.npos; };
    root.Get<DataPrivacyService>().SetConsentStatus(DataPrivacyRegulation::TCF,
                                                    {{id.AdMediation, says('V')},
                                                     {id.Attribution, says('A')},
                                                     {id.SocialSdk, says('S')},
                                                     {id.CrashReporting, says('C')}},
                                                    false);
  }

  Scheduler scheduler;
  const TestFolder folder;
  PreferenceStore preferences{folder / "preferences.json"};
  PlatformSettings settings;
  BuildKind build;
  EventSdk events;
  Context root{"GameRoot"};
};

TEST(ConsentTable, EachHearsOnlyWhatThePlayerAgreedTo) {
  LogConsole::Listener = [](const std::string&) {};  // Listening logs an error on purpose
  EXPECT_EQ(Partners().Listening(), "") << "nobody has asked yet";
  for (const char* who : {"", "V", "A", "S", "C", "VA", "SC", "VASC"}) {
    Partners partners;
    partners.Answer(who);
    EXPECT_EQ(partners.Listening(), who);
    partners.Answer("");
    EXPECT_EQ(partners.Listening(), "") << "the player took it back, after " << who;
  }
  LogConsole::Listener = {};
}

}  // namespace
}  // namespace varnholt
