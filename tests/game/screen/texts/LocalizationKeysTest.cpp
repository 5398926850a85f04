#include <gtest/gtest.h>

#include "engine/storage/Assets.h"
#include "game/screen/texts/LocalizationKeys.h"
#include "tests/support/ExpectErrors.h"

namespace varnholt {
namespace {

class LocalizationKeysTest : public testing::Test {
 protected:
  Texts _texts{Assets().Folder("texts")};
  const LocalizationKeys _keys{_texts};
};

TEST_F(LocalizationKeysTest, RoundsChancesToTheEvenDigit) {
  EXPECT_EQ(_keys.PerCent(12.345f, 1), "12.3%");
  EXPECT_EQ(_keys.PerCent(12.25f, 1), "12.2%");
  EXPECT_EQ(_keys.PerCent(12.75f, 1), "12.8%");
  EXPECT_EQ(_keys.PerCent(7, 2), "7%");
}

TEST_F(LocalizationKeysTest, ShowsOnlyTheUnitsThatADurationNeeds) {
  constexpr double hour = 3600, day = 24 * hour;
  const std::string clock = InlineIcons::Clock;
  EXPECT_EQ(_keys.DurationAdaptiveShort(day + 2 * hour + 180, 2), "1d 2h");
  EXPECT_EQ(_keys.DurationAdaptiveShort(2 * hour + 5, 2), " 2h 5s");
  EXPECT_EQ(_keys.DurationAdaptiveShortWithIcon(90, 1), clock + " 01m");
  EXPECT_EQ(_keys.DurationAdaptive(90, true), clock + " 01m 30s");
  EXPECT_EQ(_keys.DurationAdaptive(0, false), "");
  EXPECT_EQ(_keys.DurationAdaptive(day, false), " 1d 0h 00m 0s");
  EXPECT_EQ(_keys.DurationWithIcon(25 * hour), clock + "1h 00m 0s");
  EXPECT_EQ(_keys.DurationShort(TimeSpan::FromSeconds(7260)), clock + "2h 01m");
  EXPECT_EQ(_keys.DurationSecondsWithIcon(1.256), clock + "1.26s");
}

TEST_F(LocalizationKeysTest, AMissingTermIsReportedAndReadAsItIs) {
  const ExpectErrors errors;
  EXPECT_EQ(_keys.Get("SeaMonster"), "SeaMonster");
  EXPECT_EQ(errors.Texts(), std::vector<std::string>{R"(texts/en.csv lacks the term "SeaMonster")"});
}

}  // namespace
}  // namespace varnholt
