#include <gtest/gtest.h>

#include "packages/dataplatform/events/EventDto.h"
#include "packages/dataplatform/metadata/InstallationDataStore.h"
#include "tests/support/TestFolder.h"

namespace varnholt {
namespace {

struct InstallationTest : testing::Test {
  const TestFolder folder;
  PreferenceStore store{folder / "preferences.json"};
  PlayerPrefsManager prefs{store};
  InstallationDataStore installation{prefs};
};

// Later versions read what earlier ones wrote.
TEST_F(InstallationTest, StandsWhereItAlwaysStood) {
  EXPECT_TRUE(prefs.IsCountryCodeLocal());
  EXPECT_FALSE(prefs.AttributionDataSent());
  EXPECT_FALSE(installation.InstallTime() || installation.CountryCode());
  const DateTime time = DateTime::Parse("2026-03-01T09:00:00.5Z");
  installation.SetInstallTime(time);
  installation.SetIsCountryCodeLocal(false);
  prefs.SetAttributionDataSent(true);
  EXPECT_EQ(store.Text("DataPlatform.Installation.Time"), "2026-03-01T09:00:00.5000000Z");
  EXPECT_EQ(installation.InstallTime(), time);
  EXPECT_EQ(store.Int("Installation.IsCountryCodeLocal", 7), 0);
  EXPECT_EQ(store.Int("AttributionData.Sent"), 1);
  store.Set("DataPlatform.Installation.Time", "yesterday");
  EXPECT_FALSE(installation.InstallTime());
  installation.SetInstallTime({});
  EXPECT_FALSE(store.Has("DataPlatform.Installation.Time"));
}

TEST_F(InstallationTest, CountsEventsButThoseWithoutMetadata) {
  installation.SetCountryCode("DE");
  const auto publish = [this](bool excludeMetadata) {
    EventDto event("Sailed", {}, excludeMetadata);
    event.SetInstallation(installation);
    return event;
  };
  EXPECT_EQ(publish(false).SequenceNumber, 0);
  const EventDto bare = publish(true);
  EXPECT_FALSE(bare.SequenceNumber || bare.CountryCode);
  EXPECT_EQ(publish(false).SequenceNumber, 1);
  EXPECT_EQ(store.Int("DataPlatform.Event.LastSequenceNumber"), 2);
}

}  // namespace
}  // namespace varnholt
