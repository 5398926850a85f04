#include <gtest/gtest.h>

#include "packages/dataplatform/payloads/AdPayloads.h"
#include "packages/dataplatform/payloads/AppPayloads.h"
#include "packages/dataplatform/payloads/CloudSaveSyncPayload.h"
#include "packages/dataplatform/payloads/EconomyTransactionPayload.h"
#include "packages/dataplatform/payloads/IapFunnelPayloads.h"
#include "packages/dataplatform/payloads/LoginPayloads.h"
#include "packages/dataplatform/payloads/PrivacyStateChangedPayload.h"
#include "packages/dataplatform/payloads/SessionStartPayload.h"
#include "packages/dataplatform/payloads/SpendContexts.h"
#include "packages/dataplatform/payloads/UiInteractionPayload.h"

namespace varnholt {
namespace {

constexpr auto kNoon = "2026-03-01T12:00:00Z";

// What stands in a report stays: whoever reads them has years of them.
TEST(Payloads, AreWrittenWithEverythingTheyHave) {
  IapPurchaseSucceededPayload purchase;
  purchase.Type = "NonConsumable";
  purchase.ItemStoreId = "varnholt.starter";
  purchase.LocalPrice = 4.99;
  purchase.CurrencyCode = "EUR";
  purchase.TransactionId = "T1";
  LoginRequestedEventContext login{LoginMethod::GameCenter, "R1", DateTime::Parse(kNoon), "L1", {}};
  const LoginRequestedEventPayload asked(LoginTrigger::SettingsPanelConnection, login);
  login.ExtraData = {{"Device", AsJson(7)}};

  const struct {
    IDataPlatformPayload payload;
    const char *name, *json;
  } cases[]{
      {SessionStartPayload(), "SessionStart", "{}"},
      {CloudSaveSyncPayload(true, {}), "CloudSaveSync",
       R"({"Trigger":"Default","Succeeded":true,"Context":null})"},
      {CloudSaveSyncPayload(CloudSaveTrigger::ConflictUserRequest, false, {{{"Attempt", AsJson(2)}}}),
       "CloudSaveSync", R"({"Trigger":"ConflictUserRequest","Succeeded":false,"Context":{"Attempt":2}})"},
      {PrivacyStateChangedPayload{"Gdpr", false, {{"S1", true}}, true, {}, {}, {}}, "PrivacyStateChanged",
       R"({"Regulation":"Gdpr","State":null,"ConsentStatuses":[{"ServiceId":"S1","HasConsent":true}],)"
       R"("IsDataUsageDisabled":false,"PlayerAgeAboveThreshold":true,"PlayerAge":null,"Context":null})"},
      {AdWatchedPayload{"", "", "Boost", "", 0, DateTime::Parse(kNoon), "", {}}, "AdWatched",
       R"({"AdUnitIdentifier":"","AdNetwork":"","AdPlacement":"Boost","CreativeIdentifier":"","Revenue":0.0,)"
       R"("EventTriggeredTimestamp":"2026-03-01T12:00:00Z","AdFunnelId":"","Context":null})"},
      {purchase, "IapSucceeded",
       R"({"Type":"NonConsumable","ItemStoreId":"varnholt.starter","LocalPrice":4.99,"CurrencyCode":"EUR",)"
       R"("OfferId":null,"OfferName":null,"Content":null,"MordalOfferId":null,"MordalOfferVersion":null,)"
       R"("TransactionId":"T1","ReceiptRaw":null})"},
      {IapImpressionPayload(), "IapImpression",
       R"({"IapFunnelId":"","Offer":null,"Pricing":null,"Content":{},"Context":{},"Impression":null})"},
      {asked, "LoginRequested",
       R"({"Trigger":"SettingsPanelConnection","Context":{"LoginId":"L1","LoginMethod":"GameCenter",)"
       R"("RequestClientTimeUtc":"03/01/2026 12:00:00","RequestId":"R1"}})"},
      {LoginRequestedEventPayload(LoginTrigger::FirstLinkAttempt, login), "LoginRequested",
       R"({"Trigger":"FirstLinkAttempt","Context":{"Device":7}})"},
      {LoginRequestedEventPayload(), "", R"({"Trigger":"","Context":{}})"},
      {LevelSwitchedPayload{1, 2, AsJson(true), {}}, "LevelSwitched",
       R"({"AppPausesSinceAppStart":1,"LevelSwitchesSinceAppStart":2,"FromContext":true,"ToContext":null})"},
  };
  for (const auto& [payload, name, json] : cases) {
    EXPECT_EQ(payload.GetEventName(), name);
    EXPECT_EQ(payload.Json().Text, json);
  }
}

TEST(Payloads, TwoTransactionsBecomeOne) {
  const EconomyTransactionPayload a{{{1, "Ship", {}}}, {}, "BuyIap", {{{"IapId", "5"}}}},
      b{{{2, "Energy", {}}}, {{9, "Blueprint", {}}}, "MissionReward", {{{"IapId", "9"}, {"Mission", "2"}}}};
  const EconomyTransactionPayload both = a + b;
  EXPECT_EQ(both.Source, "BuyIap");
  EXPECT_EQ(both.SourceContext, (TransactionContext{{"IapId", "5"}, {"Mission", "2"}}));
  EXPECT_EQ(both.Received, (std::vector<TransactionData>{{0, "Ship", {}}, {0, "Energy", {}}}))
      << "the amount makes no difference";
  EXPECT_EQ(both.Spent.size(), 1u);
}

TEST(Payloads, SpendContextsAreEqualWhenAllIs) {
  pellmark::SpendContext a, b;
  a.NumberOfGems = b.NumberOfGems = std::numeric_limits<double>::quiet_NaN();
  EXPECT_EQ(a, b);
  EXPECT_EQ(a.GetHashCode(), b.GetHashCode());
  b.EventSeasonLevel = 3;
  EXPECT_NE(a, b);
  b = a;
  b.SiteId = 0;
  EXPECT_NE(a, b) << "none is not the same as number 0";
}

}  // namespace
}  // namespace varnholt
