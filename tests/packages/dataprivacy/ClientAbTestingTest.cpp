#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "packages/dataprivacy/ClientAbTestingService.h"
#include "tests/support/EventSdk.h"

namespace varnholt {
namespace {

using Variant = ClientAbTestingService::Variant;

struct Hat final : IClientAbTestingVariant {};

// As far as the reports go, the player is past the age gate.
struct ClientAbTests : testing::Test {
  ClientAbTests() { events.SetCacheEventsOnly(false); }
  EventSdk sdk;
  const DataPrivacyConfig config;
  CachedDataPrivacyAnalyticsEventBus events{sdk, config};
};

TEST_F(ClientAbTests, DivideThePlayersEvenly) {
  constexpr int players = 3000;
  for (int i = 0; i < players; ++i) {
    ClientAbTestingService tests("device-" + std::to_string(i), events);
    tests.RegisterClientAbTest("Hats", {std::make_shared<Hat>(), std::make_shared<Hat>()});
    tests.PublishAbTestingEvent("Hats", false, true);
  }
  for (const char* group : {"Control", "Variant_A", "Variant_B"})
    EXPECT_NEAR(static_cast<double>(std::ranges::count(
                    sdk.events, std::string(R"({"TestGroup":")") + group + R"(","TestName":"Hats"})")),
                players / 3.0, 100)
        << group;
}

TEST_F(ClientAbTests, KeepADeviceInItsGroup) {
  for (int start = 0; start < 2; ++start) {
    ClientAbTestingService tests("3f2b8c1e-9d04-4a7b-8c55-0e6f1a2b3c4d", events);
    const Variant hat = std::make_shared<Hat>();
    tests.RegisterClientAbTest("Hats", {hat});
    tests.PublishAbTestingEvent("Hats", true, true);
    EXPECT_EQ(tests.IsClientVariantNull("Hats"), &tests.GetClientVariant("Hats") != hat.get());
  }
  EXPECT_EQ(sdk.events[0], sdk.events[1]);
  EXPECT_THAT(sdk.events[0], testing::StartsWith("bare: "));
}

TEST_F(ClientAbTests, RefuseWhatCannotBeTested) {
  ClientAbTestingService tests("device", events);
  const Variant hat = std::make_shared<Hat>();
  EXPECT_THROW(tests.RegisterClientAbTest("Hats", {}), ClientAbTestingException);
  EXPECT_THROW(tests.RegisterClientAbTest(" ", {hat}), ClientAbTestingException);
  EXPECT_THROW(tests.RegisterClientAbTest("Hats", {nullptr}), ClientAbTestingException);
  EXPECT_THROW(tests.GetClientVariant("Hats"), ClientAbTestingException);
  EXPECT_NO_THROW(tests.RegisterClientAbTest("Hats", {nullptr}, hat));
  EXPECT_THROW(tests.RegisterClientAbTest("Hats", {hat}), ClientAbTestingException);
}

}  // namespace
}  // namespace varnholt
