#include <gtest/gtest.h>

#include "engine/storage/Assets.h"
#include "game/texts/LocalizationKeys.h"
#include "tests/support/ExpectErrors.h"

namespace varnholt {
namespace {

class LocalizationKeysTest : public testing::Test {
 protected:
  Texts _texts{Assets().Folder("texts")};
  const LocalizationKeys _keys{_texts};
};

TEST_F(LocalizationKeysTest, ComposesTextsInBothLanguages) {
  const std::string coin = R"(<sprite name="icon_coin">)", gem = R"(<sprite name="icon_gem">)",
                    parts = R"(<sprite name="icon_parts">)";
  const LocalizationKeys& k = _keys;
  struct Case {
    std::function<std::string()> text;
    std::string english, german;
  };
  const std::vector<Case> cases{
      {[&] { return k.Cash(1234567); }, coin + " 1.23M", coin + " 1.23M"},
      {[&] { return k.SuperCash(1234567); }, gem + " 1 234 567", gem + " 1 234 567"},
      {[&] { return k.Level(7); }, "Level 7", "Stufe 7"},
      {[&] { return k.ShipLevelMilestoneProgress(57, 75); }, "Level 57 / 75", "Stufe 57 / 75"},
      {[&] { return k.OfflineTime(7380); }, "You were away for 2h 3m", "Du warst 2h 3m fort"},
      {[&] { return k.BoostRewardDescription(3600, 2); }, "2x Boost for 1h", "2x Bonus für 1h"},
      {[&] { return k.ShipSellingConfirmationDescription("12"); },
       "Sell this ship for " + parts + " 12? She won't come back.",
       "Dieses Schiff für " + parts + " 12 verkaufen? Es kommt nicht zurück."},
      {[&] { return k.BuyAgainSuperCash(30, false); }, "Buy again<br><color=#FF0000FF>" + gem + " 30</color>",
       "Noch einmal<br><color=#FF0000FF>" + gem + " 30</color>"},
      {[&] { return k.Mission("MissionHaveCash", k.Cash(500)); },
       "Own <nobr><color=#FFAE00FF>" + coin + " 500</color></nobr> at once",
       "Besitze <nobr><color=#FFAE00FF>" + coin + " 500</color></nobr> auf einmal"},
      {[&] { return k.MissionEnergySpent(5); },
       R"(<nobr>Spend <color=#FFAE00FF><sprite name="icon_energy"> 5</color></nobr>)",
       R"(<nobr>Verbrauche <color=#FFAE00FF><sprite name="icon_energy"> 5</color></nobr>)"},
      {[&] { return k.NoFreeDock(150); }, "No free <br>dock<br>" + coin + " 150",
       "No free <br>dock<br>" + coin + " 150"},
  };
  for (const Case& c : cases) {
    _texts.SetLanguage("en");
    EXPECT_EQ(c.text(), c.english);
    _texts.SetLanguage("de");
    EXPECT_EQ(c.text(), c.german);
  }
}

TEST_F(LocalizationKeysTest, ShowsStarsAndChances) {
  const std::string full = InlineIcons::StarFilled, empty = InlineIcons::StarEmpty;
  EXPECT_EQ(_keys.CaptainStars(1, 4), empty + empty + empty + empty);
  EXPECT_EQ(_keys.CaptainStars(3, 2), full + full + empty + empty);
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
  EXPECT_EQ(errors.Texts(), std::vector<std::string>{"SeaMonster"});
}

}  // namespace
}  // namespace varnholt
