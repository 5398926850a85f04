#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "base/reactive/Disposer.h"
#include "packages/dataprivacy/DataPrivacyService.h"
#include "tests/support/EventSdk.h"
#include "tests/support/Logs.h"
#include "tests/support/TestFolder.h"

namespace varnholt {
namespace {

using testing::ElementsAre;

// One run of the game on a device that remembers.
struct Start {
  explicit Start(PreferenceStore& preferences, const DataPrivacyConfig& config = {})
      : storage(preferences, log), bus(sdk, config), service(storage, bus, config) {}
  LogLines log;
  EventSdk sdk;
  DataPrivacyStorage storage;
  CachedDataPrivacyAnalyticsEventBus bus;
  DataPrivacyService service;
};

class DataPrivacy : public testing::Test {
 protected:
  const TestFolder _folder;
  PreferenceStore _preferences{_folder / "preferences.json"};
  Disposer _life;
};

TEST_F(DataPrivacy, TakesSilenceForWhatTheBuildSays) {
  Start run(_preferences);
  EXPECT_FALSE(run.service.GetConsentStatus("attribution"));
  EXPECT_FALSE(run.service.IsStatusAvailable().Value());
  EXPECT_EQ(run.service.Regulation(), DataPrivacyRegulation::None);
  EXPECT_EQ(run.service.PlayerAge(), -1);

  DataPrivacyConfig optOut;
  optOut.DefaultConsentStatus = true;
  EXPECT_TRUE(Start(_preferences, optOut).service.GetConsentStatus("attribution")) << "the build has changed";
}

TEST_F(DataPrivacy, KeepsTheAnswerEvenIfTheGameIsKilled) {
  Start(_preferences).service.SetPlayerAge(34);
  PreferenceStore meanwhile(_folder / "preferences.json");
  EXPECT_EQ(Start(meanwhile).service.PlayerAge(), 34) << "also before the next question is answered";
  Start(_preferences)
      .service.SetConsentStatus(DataPrivacyRegulation::TCF, {{"ads", true}, {"crashes", false}}, true);

  PreferenceStore afterwards(_folder / "preferences.json");
  EXPECT_EQ(afterwards.Text(DataPrivacyKeys::Consents),
            R"([{"ServiceId":"ads","HasConsent":true},{"ServiceId":"crashes","HasConsent":false}])");
  Start run(afterwards);
  EXPECT_FALSE(run.service.IsStatusAvailable().Value()) << "a child may have the phone now";
  EXPECT_TRUE(run.service.GetConsentStatus("ads"));
  EXPECT_FALSE(run.service.GetConsentStatus("crashes"));
  EXPECT_TRUE(run.service.HasConsentLTPersonalizedContent());
  EXPECT_EQ(run.service.Regulation(), DataPrivacyRegulation::TCF);

  run.service.SetDataSharingDisabledByRemote(true);
  EXPECT_FALSE(run.service.GetConsentStatus("ads")) << "whatever the player said";
}

TEST_F(DataPrivacy, BeginsAnewWhenTheAnswerCannotBeRead) {
  for (const char* text : {"[{\"ServiceId\"", "null", "{}", "[1]"}) {
    _preferences.Set(DataPrivacyKeys::Consents, text);
    Start run(_preferences);
    EXPECT_FALSE(run.service.HasConsentStatusStored()) << text;
    EXPECT_EQ(run.log.lines.size(), 1) << text;
  }
  _preferences.Set(DataPrivacyKeys::Consents, " ");
  EXPECT_TRUE(Start(_preferences).service.HasConsentStatusStored()) << "an answer without any service";
}

TEST_F(DataPrivacy, TellsTheServicesFirstAndThenTheReports) {
  Start run(_preferences);
  run.bus.SetCacheEventsOnly(false);
  std::vector<std::string> heard;
  run.service.OnPrivacyStateChanged().Subscribe(_life, [&] {
    heard.push_back(run.service.GetConsentStatus("ads") ? "ads may" : "ads may not");
    EXPECT_TRUE(run.sdk.events.empty());
  });
  run.service.SetConsentStatus(DataPrivacyRegulation::CCPA, {{"ads", true}}, false);
  EXPECT_THAT(heard, ElementsAre("ads may"));
  EXPECT_THAT(
      run.sdk.events,
      ElementsAre(R"({"Regulation":"CCPA","State":null,"ConsentStatuses":[{"ServiceId":"ads",)"
                  R"("HasConsent":true}],"IsDataUsageDisabled":false,"PlayerAgeAboveThreshold":false,)"
                  R"("PlayerAge":-1,"Context":null})"));
}

TEST_F(DataPrivacy, TellsAnAgeOnlyAsOldEnoughOrNot) {
  Start run(_preferences);
  run.bus.SetCacheEventsOnly(false);
  for (const auto& [age, isOldEnough] : {std::pair(0, true), {15, false}, {16, true}, {-1, false}}) {
    run.service.SetPlayerAge(age);
    run.service.SetConsentStatus(DataPrivacyRegulation::GDPR, {}, false);
    EXPECT_THAT(run.sdk.events.back(), testing::HasSubstr(isOldEnough ? R"("PlayerAgeAboveThreshold":true)"
                                                                      : R"("PlayerAgeAboveThreshold":false)"))
        << age;
  }
}

TEST_F(DataPrivacy, HoldsReportsBackUntilThePlayerIsPastTheAgeGate) {
  DataPrivacyConfig config;
  config.ExcludeMetadataForImmediateAnalyticsEvents = true;
  Start run(_preferences, config);
  run.service.PublishAgeGateDisabledConfirmTriedEvent(15, 2);
  run.service.PublishDataPrivacyPromptClosedEvent();
  EXPECT_THAT(run.sdk.events, ElementsAre());

  run.service.FlushEventsCache();
  run.service.PublishDataPrivacyPromptClosedEvent();
  const std::string closed = R"({"DataPrivacyMilestone":"DataPrivacyPromptClosed"})";
  EXPECT_THAT(
      run.sdk.events,
      ElementsAre(
          R"(bare: {"DataPrivacyMilestone":"ConfirmAttempFailed","AgeAttempt":15,"AttemptCounter":2})",
          closed, closed));
}

TEST_F(DataPrivacy, TestsTheAgeGateOnlyInItsTime) {
  const DateTime start = DateTime::Parse("2026-03-01T09:00:00Z"), second = {TimeSpan::kPerSecond};
  DataPrivacyConfig config;
  EXPECT_TRUE(config.IsAbTestingTime(start));
  config.AbTestStartTime = "2026-03-01 09:00:00";
  config.AbTestEndTime = "2026-03-01 09:00:01";
  EXPECT_FALSE(config.IsAbTestingTime(start - TimeSpan{1}));
  EXPECT_TRUE(config.IsAbTestingTime(start));
  EXPECT_TRUE(config.IsAbTestingTime(start + TimeSpan{second.Ticks}));
  EXPECT_FALSE(config.IsAbTestingTime(start + TimeSpan{second.Ticks + 1}));
  config.AbTestStartTime = "2026-3-1 09:00:00";
  EXPECT_THROW(config.IsAbTestingTime(start), std::invalid_argument);
}

}  // namespace
}  // namespace varnholt
