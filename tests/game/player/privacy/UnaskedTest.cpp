#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "base/app/TickWith.h"
#include "engine/storage/Files.h"
#include "engine/views/Workshop.h"
#include "game/Game.h"
#include "game/economy/purchases/IapService.h"
#include "game/player/accounts/IDevicePlatformAuthService.h"
#include "game/shell/NativeDeviceId.h"
#include "game/shell/SceneManagementService.h"
#include "packages/dataprivacy/DataPrivacyService.h"
#include "platform/ads/TestAdNetwork.h"
#include "platform/attribution/AttributionSdk.h"
#include "platform/crashes/CrashReportingSdk.h"
#include "platform/social/SocialSdk.h"
#include "tests/support/EventServer.h"
#include "tests/support/TestFolder.h"

namespace varnholt {
namespace {

using testing::AllOf;
using testing::Contains;
using testing::Each;
using testing::ElementsAre;
using testing::HasSubstr;
using testing::IsEmpty;
using testing::Not;

// A phone that would tell everything, to all who would like to know it.
constexpr const char* kTalkative =
    R"("Tracking": {"IsTrackingEnabled": true, "AdvertisingId": "38400000"},
       "Attribution": {"ConversionData": "{\"qx_status\": \"Non-organic\", \"media_source\": \"beacon\"}"},
       "SignIn": {"Account": "anna@shore"})";

// The whole game from its start to its end. What the phone keeps lies in the folder.
class Phone {
 public:
  Phone(const std::filesystem::path& folder, const EventServer& server, DateTime& now, bool network = true)
      : _now(now), _hardware({folder, {}, true, 7, network, {}, server.Url()}) {
    Game::InstallRoot(_root, _engine, _hardware, _assets, _workshop.views, _workshop.texts);
    _root.Start();
    TickWith(_engine.dispatcher, _root);
  }
  ~Phone() {
    _root.Get<SceneManagementService>().EndSavegame();
    _root.End();
  }

  void Wait(int seconds) {
    for (int frames = seconds * 10; frames > 0; --frames) {
      _engine.scheduler.AwaitErrands();
      _now = _now + TimeSpan::FromMilliseconds(100);
      _engine.Frame(0.1);
    }
  }
  void Tap(const std::string& name) {
    const Node& node = *_engine.stage.Find(name);
    const Vec2 middle = node.OnCanvas()->ToScreen()(node.ToCanvas()(node.Area().min + node.Size() * 0.5f));
    _engine.events.Down(0, middle);
    _engine.events.Up(0, middle);
    Wait(1);
  }
  template <class T>
  T& Get() {
    return _root.Get<T>();
  }
  // What each partner was told, in their order.
  std::vector<std::string> Told() {
    std::vector<std::string> told;
    for (const SdkCalls& calls : {Get<TestAdNetwork>().Calls, Get<AttributionSdk>().Calls,
                                  Get<CrashReportingSdk>().Calls(), Get<SocialSdk>().Calls})
      told.insert(told.end(), calls.Lines().begin(), calls.Lines().end());
    return told;
  }

 private:
  DateTime& _now;
  const Assets _assets;
  const Atlas _atlas{_assets.Folder("art")};
  Engine _engine{[this] { return _now; }};
  Hardware _hardware;
  Workshop _workshop{_assets, _atlas, _engine, _hardware.audio};
  Context _root{"GameRoot"};
};

class Unasked : public testing::Test {
 protected:
  void Settings(const std::string& questions) {
    WriteFile(_folder / "platform.json", "{" + questions + ", " + kTalkative + "}");
  }
  // Nobody has heard of this phone, and nothing waits to be told.
  void ExpectSilence(Phone& phone) {
    phone.Wait(40);
    EXPECT_THAT(_server.Requests(), IsEmpty());
    EXPECT_THAT(phone.Told(), IsEmpty());
    EXPECT_FALSE(phone.Get<IapService>().IsInitialized().Value());
    EXPECT_FALSE(phone.Get<IDevicePlatformAuthService>().IsAuthenticated().Value());
    EXPECT_EQ(phone.Get<IPlayerPrefs>().AdvertisingId(), "");
  }
  std::vector<std::string> Milestones() const {  // of the questions, as far as they have arrived
    std::map<std::int32_t, std::string> milestones;
    for (const auto& [id, event] : _server.Events())
      if (event.EventName == "DataPrivacyMilestone")
        milestones[event.SequenceNumber.value()] =
            event.Payload.Text.substr(event.Payload.Text.find(':') + 1);
    std::vector<std::string> inOrder;
    for (const auto& [number, milestone] : milestones) inOrder.push_back(milestone);
    return inOrder;
  }
  // What the events that have arrived tell of the player: ad number, advertisement, whether that is known,
  // and whether there is an id for it.
  std::set<std::string> Origins() const {
    std::set<std::string> origins;
    for (const auto& [id, event] : _server.Events())
      origins.insert(event.MobileAdvertiserId.value_or("") + "/" + event.MediaSource.value_or("") + "/" +
                     (event.OrganicAttribution ? "known" : "") + "/" +
                     (event.AttributionId == "Anonymous" ? "" : "id"));
    return origins;
  }

  const TestFolder _folder;
  EventServer _server;
  DateTime _now = DateTime::Parse("2026-03-01T09:00:00Z");
};

constexpr const char *kNobody = "///", *kAll = "38400000/beacon/known/id";

TEST_F(Unasked, WhoeverIsTurnedAwayLeavesNoTrace) {
  Settings(R"("Privacy": {"IsAgeGateEnabled": true, "IsAbTesting": true,
                          "IsAllowingAgeGateOutsideAbTestingTimes": true, "AbTestEndTime": "2026-01-01 00:00:00",
                          "DefaultConsentStatus": true})");
  for (int start = 0; start < 2; ++start) {
    Phone phone(_folder, _server, _now);
    phone.Wait(1);
    phone.Tap("DisabledConfirmButton");
    ExpectSilence(phone);
    EXPECT_TRUE(!exists(_folder / "EventCache") || is_empty(_folder / "EventCache"));
  }

  Phone phone(_folder, _server, _now);
  phone.Wait(1);
  phone.Tap("AgeSlider");
  phone.Tap("DataPrivacyAgeGatePromptView/ConfirmButton");
  phone.Wait(40);
  EXPECT_THAT(_server.Requests(), Contains(HasSubstr("/players ")));
  EXPECT_THAT(Milestones(), ElementsAre(R"("AgeGateOpened"})", R"("SliderTouched"})", R"("AgeGateClosed"})"));
}

TEST_F(Unasked, AnAgeGateStandsAlsoBeforeThoseWhoHavePlayed) {
  Settings(R"("Consent": {"ShouldCollectConsent": false})");
  Phone(_folder, _server, _now).Wait(40);
  const auto before = _server.Requests().size();
  EXPECT_GT(before, 3u);
  Settings(R"("Privacy": {"IsAgeGateEnabled": true})");
  Phone phone(_folder, _server, _now);
  phone.Wait(40);
  EXPECT_THAT(_server.Requests(), testing::SizeIs(before));
  EXPECT_THAT(phone.Told(), IsEmpty());
}

TEST_F(Unasked, WhoeverCouldNotBeAskedAtFirstIsAskedBeforeAnythingLeaves) {
  Settings(R"("Consent": {"ShouldCollectConsent": true})");
  Phone(_folder, _server, _now, false).Wait(5);
  const auto before = _server.Requests().size();
  Phone phone(_folder, _server, _now);
  phone.Wait(40);
  EXPECT_THAT(_server.Requests(), testing::SizeIs(before));
  EXPECT_THAT(phone.Told(), IsEmpty());
  phone.Tap("ConsentBannerView/AcceptButton");
  phone.Wait(5);
  EXPECT_GT(_server.Requests().size(), before + 3);
}

TEST_F(Unasked, AnAnswerThatWasGivenWithoutANetworkArrivesLater) {
  Settings(R"("Consent": {"ShouldCollectConsent": false})");
  Phone(_folder, _server, _now, false).Wait(5);
  EXPECT_THAT(_server.Events(), IsEmpty());
  Phone(_folder, _server, _now).Wait(40);
  std::set<std::string> names;
  for (const auto& [id, event] : _server.Events()) names.insert(event.EventName);
  EXPECT_THAT(names, Contains("PrivacyStateChanged"));
}

TEST_F(Unasked, NobodyHearsOfThePlayerBeforeTheAnswerAndAfterANoOnlyTheGame) {
  Settings(R"("Consent": {"ShouldCollectConsent": true}, "Privacy": {"DefaultConsentStatus": true})");
  Phone phone(_folder, _server, _now);
  ExpectSilence(phone);
  phone.Tap("ConsentBannerView/DenyButton");
  phone.Wait(40);
  EXPECT_THAT(phone.Told(), Each(Not(HasSubstr(phone.Get<NativeDeviceId>().GetNativeId()))));
  EXPECT_THAT(Milestones(), ElementsAre(R"("DataPrivacyPromptOpened"})", R"("DataPrivacyPromptClosed"})"));
  EXPECT_THAT(Origins(), ElementsAre(kNobody));
}

TEST_F(Unasked, WhereNobodyNeedsToAskSilenceIsNo) {
  Settings(R"("Consent": {"ShouldCollectConsent": false})");
  Phone phone(_folder, _server, _now);
  phone.Wait(40);
  EXPECT_THAT(phone.Told(), Each(Not(HasSubstr(phone.Get<NativeDeviceId>().GetNativeId()))));
  EXPECT_THAT(Origins(), ElementsAre(kNobody));
}

TEST_F(Unasked, AYesThatIsTakenBackHoldsForAllThatLeavesFromThenOn) {
  Settings(R"("Consent": {"ShouldCollectConsent": true})");
  Phone phone(_folder, _server, _now);
  phone.Wait(1);
  phone.Tap("ConsentBannerView/AcceptButton");
  phone.Wait(40);
  EXPECT_THAT(Origins(), Contains(kAll));
  const auto before = _server.Events();

  _server.fault = EventServer::Fault::HangsUp;
  for (int report = 0; report < 5; ++report)
    phone.Get<IDataPlatformSdk>().Publish("Sailed", {"{\"Voyage\":" + std::to_string(report) + "}"});
  phone.Wait(31);  // by now they are on their way, again and again
  const DataPrivacyConfig& who = phone.Get<PlatformSettings>().Privacy;
  phone.Get<DataPrivacyService>().SetConsentStatus(
      DataPrivacyRegulation::GDPR, {{who.AdMediation, false}, {who.Attribution, false}}, false);
  _server.fault = EventServer::Fault::None;
  phone.Wait(60);
  int sailed = 0;
  for (const auto& [id, event] : _server.Events()) {
    if (before.contains(id)) continue;
    sailed += event.EventName == "Sailed";
    EXPECT_EQ(event.MobileAdvertiserId.value_or(""), "") << event.EventName;
    EXPECT_EQ(event.MediaSource.value_or(""), "") << event.EventName;
    EXPECT_FALSE(event.OrganicAttribution) << event.EventName;
    EXPECT_EQ(event.AttributionId, "Anonymous") << event.EventName;
  }
  EXPECT_EQ(sailed, 5);
  EXPECT_THAT(phone.Get<TestAdNetwork>().Calls.Lines().back(), "SetUserId ");
}

}  // namespace
}  // namespace varnholt
