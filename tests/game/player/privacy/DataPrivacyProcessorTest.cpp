#include <gmock/gmock.h>

#include "game/player/privacy/DataPrivacyProcessor.h"
#include "packages/promises/Promise.h"
#include "tests/support/EventSdk.h"
#include "tests/support/Logs.h"
#include "tests/support/Metadata.h"
#include "tests/support/Network.h"
#include "tests/support/PanelsOnScreen.h"
#include "tests/support/TestFolder.h"

namespace varnholt {
namespace {

using testing::ElementsAre;
using testing::HasSubstr;
using Regulation = DataPrivacyRegulation;
using How = ConsentInteraction;

// Says what the test wants, as soon as the test wants it.
struct Platform final : IConsentPlatform {
  IPromise<bool> Initialize(const std::string& rulesetId) override {
    ruleset = rulesetId;
    return Promise::Create<bool>([this](const IResolver<bool>& resolver) { mustAsk = resolver; });
  }
  bool IsInitialized() const override { return initialized; }
  IPromise<ConsentResponse> ShowFirstLayer() override {
    ++asked;
    return Promise::Create<ConsentResponse>(
        [this](const IResolver<ConsentResponse>& resolver) { answer = resolver; });
  }
  ConsentVariant ActiveVariant() const override { return variant; }
  IPromise<std::vector<TcfPurpose>> GetTcfData() override { return Promise::Resolve(purposes); }

  void Knows(bool ask) {
    initialized = true;
    mustAsk->Resolve(ask);
  }
  std::string ruleset;
  bool initialized = false;
  int asked = 0;
  ConsentVariant variant = ConsentVariant::Default;
  std::vector<TcfPurpose> purposes;
  std::optional<IResolver<bool>> mustAsk;
  std::optional<IResolver<ConsentResponse>> answer;
};

class DataPrivacyFlow : public PanelsOnScreen {
 protected:
  DataPrivacyFlow() {
    _game.Instance(_preferences);
    _game.Instance(_addresses);
    _game.Instance(_build);
    _game.Instance(_config);
    _game.Instance<ILogger>(_log);
    _game.Instance<IDataPlatformSdk>(_sdk);
    _game.Instance<IMetadataModel>(_metadata);
    _game.Instance<IConsentPlatform>(_platform);
    _game.Instance<INetworkConnectionProvider>(_network);
    _game.Single<DataPrivacyStorage>();
    _game.Single<CachedDataPrivacyAnalyticsEventBus>();
    _game.Single<DataPrivacyService>();
    _game.Single<ClientAbTestingService>("device");
    _game.Single<DataPrivacyAgeGatePromptView>();
    _game.Single<DataPrivacyAgeGatePromptController>();
    _game.Single<DataPrivacyProcessor>();
  }
  void Begin() {
    Processor().InitializePrivacyFlowAsync(true).Then([this] { _isOver = true; });
  }
  // Each service with + or -, and at the end whether content may be personal.
  std::string Consents() {
    std::string all;
    for (const auto& [id, consent] : Service().GetFullConsentStatus())
      all += (consent ? "+" : "-") + id + " ";
    return all + (Service().HasConsentLTPersonalizedContent() ? "personal" : "general");
  }
  DataPrivacyProcessor& Processor() { return _game.Get<DataPrivacyProcessor>(); }
  DataPrivacyService& Service() { return _game.Get<DataPrivacyService>(); }

  const TestFolder _folder;
  PreferenceStore _preferences{_folder / "preferences.json"};
  AddressOpener _addresses{std::vector<std::string>{}};
  BuildKind _build;
  DataPrivacyConfig _config;
  LogLines _log;
  EventSdk _sdk;
  Metadata _metadata;
  Platform _platform;
  Network _network;
  bool _isOver = false;
};

constexpr const char* kNobody = "-AdMediation -Attribution -SocialSdk -CrashReporting general";

TEST_F(DataPrivacyFlow, TakesSilenceForNoWhereNobodyNeedsToAsk) {
  Begin();
  EXPECT_EQ(_platform.ruleset, _config.AndroidRulesetID);
  EXPECT_FALSE(_isOver);
  EXPECT_EQ(_metadata.calls, "any ");
  _platform.Knows(false);
  EXPECT_TRUE(_isOver);
  EXPECT_EQ(_metadata.calls, "any locate complete ");
  EXPECT_EQ(_platform.asked, 0);
  EXPECT_EQ(Consents(), kNobody);
  EXPECT_EQ(Service().Regulation(), Regulation::GDPR);
}

TEST_F(DataPrivacyFlow, StoresWhatThePlayerAnswersUnderEachLaw) {
  const std::vector<ServiceConsent> offered{
      {"game", true, true}, {"AdMediation", true, false}, {"CrashReporting", false, false}};
  const struct {
    ConsentVariant variant;
    How how;
    std::vector<TcfPurpose> purposes;
    Regulation regulation;
    const char* consents;
  } cases[] = {
      {ConsentVariant::Default,
       How::AcceptAll,
       {},
       Regulation::GDPR,
       "+AdMediation +Attribution +SocialSdk +CrashReporting +game personal"},
      {ConsentVariant::CCPA,
       How::DenyAll,
       {},
       Regulation::CCPA,
       "-AdMediation -Attribution -SocialSdk -CrashReporting +game general"},
      {ConsentVariant::TCF,
       How::Granular,
       {{1, false}, {4, true}},
       Regulation::TCF,
       "+game +AdMediation -CrashReporting personal"},
      {ConsentVariant::TCF,
       How::Granular,
       {{4, {}}},
       Regulation::TCF,
       "+game +AdMediation -CrashReporting general"},
  };
  Begin();
  _platform.Knows(false);
  for (const auto& [variant, how, purposes, regulation, consents] : cases) {
    _platform.variant = variant;
    _platform.purposes = purposes;
    Processor().ShowConsentPanel();
    _platform.answer->Resolve({how, offered});
    EXPECT_EQ(Consents(), consents);
    EXPECT_EQ(Service().Regulation(), regulation) << consents;
    _platform.answer.reset();
    Processor().ShowConsentPanel();
    _platform.answer->Resolve({How::NoInteraction, offered});
    EXPECT_EQ(Consents(), consents) << "a look changes nothing";
  }
}

TEST_F(DataPrivacyFlow, IsOverWhenThePlayerHasAnswered) {
  Begin();
  const auto& isAsking = Processor().IsAsking();
  EXPECT_FALSE(isAsking.Value());
  _platform.Knows(true);
  EXPECT_TRUE(isAsking.Value());
  EXPECT_FALSE(Service().GetConsentStatus("AdMediation"));
  Wait(60);
  EXPECT_FALSE(_isOver) << "the player may take all the time in the world";
  _platform.answer->Resolve({How::AcceptAll, {}});
  EXPECT_TRUE(_isOver);
  EXPECT_FALSE(isAsking.Value());
}

TEST_F(DataPrivacyFlow, AsksOnceHoweverOftenThePlayerTapsWhileThePlatformThinks) {
  Begin();
  const IResolver<bool> first = *_platform.mustAsk;
  Processor().ShowConsentPanel();
  _platform.initialized = true;
  first.Resolve(true);
  _platform.Knows(true);
  EXPECT_EQ(_platform.asked, 1);
}

TEST_F(DataPrivacyFlow, WaitsThreeSecondsForThePlatformAndNeverHearsALaterAnswer) {
  Begin();
  Wait(2.9);
  EXPECT_FALSE(_isOver);
  Wait(0.2);
  EXPECT_TRUE(_isOver);
  EXPECT_THAT(_log.lines, ElementsAre(HasSubstr("[DATA PRIVACY] Initialization Error: ")));
  EXPECT_EQ(Consents(), kNobody);
  _platform.Knows(true);
  EXPECT_EQ(_platform.asked, 0);
}

TEST_F(DataPrivacyFlow, KeepsTheLastAnswerWithoutANetwork) {
  Service().SetConsentStatus(Regulation::CCPA, {{"AdMediation", true}}, true);
  _network.connected.Set(false);
  Begin();
  EXPECT_TRUE(_isOver);
  EXPECT_EQ(_platform.ruleset, "") << "nobody was called";
  EXPECT_EQ(Consents(), "+AdMediation personal");
  EXPECT_EQ(Processor().GetRegulation(), Regulation::CCPA);
}

TEST_F(DataPrivacyFlow, GoesOnWithoutAnAgeGateThatIsSetUpWrongly) {
  _config.IsAgeGateEnabled = _config.IsAbTesting = true;
  _config.AbTestStartTime = "tomorrow";
  Begin();
  EXPECT_THAT(_log.lines, ElementsAre("[DATA PRIVACY] The age gate was left out"));
  _platform.Knows(false);
  EXPECT_TRUE(_isOver);
}

TEST_F(DataPrivacyFlow, AsksForTheAgeOnlyWhereTheBuildWantsIt) {
  const struct {
    bool isFirstStart, onlyAtFirst, isTested, alsoOutside;
    const char* testBegins;
    bool isAsked;
  } cases[] = {
      {false, false, false, false, "", true},
      {false, true, false, false, "", false},
      {true, true, false, false, "", true},
      {true, false, true, false, "2026-03-01 09:00:00", false},  // it has not begun
      {true, false, true, true, "2026-03-01 09:00:00", true},
      {true, false, true, false, "", false},  // this device belongs to the control group
  };
  _config.IsAgeGateEnabled = true;
  for (const auto& [isFirstStart, onlyAtFirst, isTested, alsoOutside, testBegins, isAsked] : cases) {
    _config.ShowAgeGateOnlyAtFirstInstall = onlyAtFirst;
    _config.IsAbTesting = isTested;
    _config.IsAllowingAgeGateOutsideAbTestingTimes = alsoOutside;
    _config.AbTestStartTime = testBegins;
    Processor().InitializePrivacyFlowAsync(isFirstStart);
    EXPECT_EQ(Processor().IsAsking().Value(), isAsked)
        << isFirstStart << onlyAtFirst << isTested << alsoOutside;
  }
  EXPECT_THAT(_sdk.events, testing::Contains(R"(now: {"TestGroup":"Control","TestName":"AgeGate"})"));
  _config.IsAbTesting = false;
  Service().SetPlayerAge(0);
  Processor().InitializePrivacyFlowAsync(true);
  EXPECT_FALSE(Processor().IsAsking().Value()) << "they have told it";
}

}  // namespace
}  // namespace varnholt
