#pragma once
#include <string>

#include "base/records/Fields.h"

namespace varnholt {

// How this build of the game asks about data.
struct DataPrivacyConfig {
  // By these the consent platform knows its rules on each kind of phone.
  std::string AndroidRulesetID = "varnholt-android", IOSRulesetID = "varnholt-ios";

  // By these it knows who wants data. Each asks IDataPrivacyService with its own.
  std::string AdMediation = "AdMediation";
  std::string Attribution = "Attribution";
  std::string SocialSdk = "SocialSdk";
  std::string CrashReporting = "CrashReporting";
  std::string AdditionalSdk;  // for a fifth, which there isn't yet

  bool DefaultConsentStatus = false;     // silence is no consent
  bool CacheAnalyticsEventsOnly = true;  // until the player is past the age gate
  bool ExcludeMetadataForImmediateAnalyticsEvents = false;

  bool IsAgeGateEnabled = false;
  bool ShowAgeGateOnlyAtFirstInstall = false;
  std::string AgeGatePanel = "DataPrivacyAgeGatePromptView";  // or DataPrivacyAgeGateBoxesView

  // While the test runs, only one half of the players sees the age gate. Its times are in UTC, such as
  // 2026-03-01 09:00:00; without them it has no beginning or no end.
  bool IsAbTesting = false;
  std::string AbTestStartTime, AbTestEndTime;
  bool IsAllowingAgeGateOutsideAbTestingTimes = false;

  bool IsAccountDeletionEnabled = false;  // there is no page yet at the address below
  std::string AccountDeletionURL = "https://varnholt.example/delete-account/";

  // Throws when one of the two times can't be read.
  bool IsAbTestingTime(DateTime now) const;

  void Tell(Fields& f) {
    f("AndroidRulesetID", AndroidRulesetID);
    f("IOSRulesetID", IOSRulesetID);
    f("AdMediation", AdMediation);
    f("Attribution", Attribution);
    f("SocialSdk", SocialSdk);
    f("CrashReporting", CrashReporting);
    f("AdditionalSdk", AdditionalSdk);
    f("DefaultConsentStatus", DefaultConsentStatus);
    f("CacheAnalyticsEventsOnly", CacheAnalyticsEventsOnly);
    f("ExcludeMetadataForImmediateAnalyticsEvents", ExcludeMetadataForImmediateAnalyticsEvents);
    f("IsAgeGateEnabled", IsAgeGateEnabled);
    f("ShowAgeGateOnlyAtFirstInstall", ShowAgeGateOnlyAtFirstInstall);
    f("AgeGatePanel", AgeGatePanel);
    f("IsAbTesting", IsAbTesting);
    f("AbTestStartTime", AbTestStartTime);
    f("AbTestEndTime", AbTestEndTime);
    f("IsAllowingAgeGateOutsideAbTestingTimes", IsAllowingAgeGateOutsideAbTestingTimes);
    f("IsAccountDeletionEnabled", IsAccountDeletionEnabled);
    f("AccountDeletionURL", AccountDeletionURL);
  }
};

}  // namespace varnholt
