#include "game/fleet/captains/CaptainAbilityLocalizationService.h"
#include "tests/support/FleetGame.h"

namespace varnholt {
namespace {

using testing::Pair;

class CaptainsTest : public FleetGame {
 protected:
  CaptainModel& Captain(std::int32_t id) { return Get<CaptainsPool>().GetCaptain(id); }
  CaptainSavegame& Record(std::int32_t id) {
    auto& records = Remembered().CaptainsPoolSavegame.CaptainSavegames;
    return *std::ranges::find(records, id, &CaptainSavegame::Id);
  }
  const CaptainsData& Data() { return Get<CaptainsData>(); }
};

TEST_F(CaptainsTest, ACaptainMakesTheShipFasterOrCarriesMore) {
  struct Case {
    CaptainAbilityType ability;
    bool faster, more;
  };
  const double time = First().Stats.CurrentSailTime(), cargo = First().Stats.CurrentCapacity();
  const double speed = First().Stats.CurrentSpeed(), health = First().Stats.CurrentHealth();
  for (const Case& c : {Case{CaptainAbilityType::MapAbilityCapacityIncrease, false, true},
                        {CaptainAbilityType::MapAbilitySpeedIncrease, true, false},
                        {CaptainAbilityType::HealAllies, false, false}}) {
    SCOPED_TRACE(static_cast<int>(c.ability));
    const auto id = *std::ranges::find(Data().Captains(), c.ability,
                                       [this](std::int32_t i) { return Data().GetAbilityByCaptainId(i); });
    Captain(id).AddCards(10);
    Get<CaptainAssignmentsPersistence>().AddAssignment(id, First().Id());
    EXPECT_EQ(Captain(id).AssignedShip().Value(), First().Id());
    const double ability = Captain(id).AbilityValue().Value();
    ASSERT_NE(ability, 1);
    const ShipStatsModel& stats = First().Stats;
    EXPECT_DOUBLE_EQ(stats.CurrentSailTime(), c.faster ? time / ability : time);
    EXPECT_DOUBLE_EQ(stats.CurrentSpeed(), c.faster ? speed * ability : speed);
    EXPECT_DOUBLE_EQ(stats.CurrentCapacity(), c.more ? cargo * ability : cargo);
    EXPECT_DOUBLE_EQ(stats.CapacityIncrease(), c.more ? cargo * ability : cargo)
        << "the second level doubles";
    EXPECT_DOUBLE_EQ(Get<ShipPerformance>().LootPerSecond(First().SavedShip),
                     cargo / time * (c.faster || c.more ? ability : 1));
    EXPECT_EQ(stats.CurrentHealth(), health);
    Get<CaptainAssignmentsPersistence>().RemoveAssignment(id);
    EXPECT_EQ(First().Stats.CurrentCapacity(), cargo);
  }
}

TEST_F(CaptainsTest, CardsBecomeStars) {
  CaptainModel& captain = Captain(1);  // the first stars take 1, 1, 2 and 3 cards
  const auto hired = [this] { return Get<CaptainsPool>().HiredCaptainModels().Items(); };
  EXPECT_TRUE(hired().empty());
  EXPECT_EQ(captain.CardsForNextLevel().Value(), 1);

  captain.AddCards(1 + 1 + 2 + 1);
  EXPECT_EQ(captain.Stars().Value(), 3);
  EXPECT_EQ(captain.OwnedCards().Value(), 1);
  EXPECT_EQ(captain.CardsForNextLevel().Value(), 3);
  EXPECT_EQ(captain.TotalOwnedCards(), 5);
  EXPECT_THAT(captain.StarsChange().Value(), Pair(0, 3));
  EXPECT_EQ(hired(), std::vector{&captain});
  EXPECT_FALSE(Get<CaptainsPool>().NotHiredCaptainModels().Contains(&captain));

  captain.AddCards(1);
  EXPECT_THAT(captain.StarsChange().Value(), Pair(3, 3)) << "not enough for another star";
  captain.AddCards(1000);
  EXPECT_TRUE(captain.IsAtMaxStars().Value());
  EXPECT_EQ(captain.CardsForNextLevel().Value(), 0);
  const std::int32_t left = captain.OwnedCards().Value();
  StartGame();
  EXPECT_EQ(Captain(1).OwnedCards().Value(), left);
  EXPECT_EQ(hired(), std::vector{&Captain(1)});
}

TEST_F(CaptainsTest, NobodyHasMoreStarsThanThereAre) {
  const std::int32_t most = Data().GetMaxStars(1);
  Get<CaptainsPoolPersistence>().GetCaptainPersistence(1).AddStars(most + 1);
  EXPECT_TRUE(Captain(1).IsAtMaxStars().Value());
  Get<CaptainAssignmentsPersistence>().AddAssignment(1, First().Id());
  for (const std::int32_t damaged : {most + 1, -1, std::numeric_limits<std::int32_t>::max()}) {
    Record(1) = {.Id = 1, .CardsOwned = 0, .Stars = damaged, .Experience = damaged * 1e300};
    StartGame();
    EXPECT_EQ(Captain(1).Stars().Value(), std::clamp(damaged, 0, most));
    EXPECT_GT(First().Stats.CurrentCapacity(), 0);
  }
}

TEST_F(CaptainsTest, StarsLimitWhatExperienceBrings) {
  CaptainModel& captain = Captain(1);
  captain.AddCards(1);
  const std::int32_t cap = captain.LevelCap().Value();
  captain.GainExperience(12.9);
  EXPECT_EQ(captain.Experience().Value(), 12);
  EXPECT_EQ(captain.Level().Value(), 1);
  EXPECT_EQ(captain.ExperienceLeftTillNextLevel().Value(), Data().GetExperienceCost(1, 2) - 12);
  EXPECT_DOUBLE_EQ(captain.CurrentExperienceProgress().Value(), 12 / Data().GetExperienceCost(1, 2));

  const double value = captain.AbilityValue().Value();
  captain.GainExperience(1e12);
  EXPECT_EQ(captain.Experience().Value(), Data().GetExperienceCost(1, cap));
  EXPECT_THAT(captain.LevelChange().Value(), Pair(1, cap));
  EXPECT_THAT(captain.ExperienceProgressChange().Value(), Pair(testing::FloatEq(0.6f), 1.f));
  EXPECT_TRUE(captain.IsAtLevelCap().Value());
  EXPECT_EQ(captain.ExperienceLeftTillNextLevel().Value(), 0);
  EXPECT_EQ(captain.CurrentExperienceProgress().Value(), 1);
  EXPECT_GT(captain.AbilityValue().Value(), value);

  captain.AddCards(3);
  EXPECT_FALSE(captain.IsAtLevelCap().Value());
  EXPECT_EQ(captain.CurrentExperienceProgress().Value(), 0);
  EXPECT_GT(captain.ExperienceLeftTillNextLevel().Value(), 0);
  EXPECT_EQ(Record(1).Experience, Data().GetExperienceCost(1, cap));
}

TEST_F(CaptainsTest, ACaptainCommandsOneShip) {
  auto& captains = Get<CaptainAssignmentsPersistence>();
  int changes = 0;
  captains.ObserveShipCaptainChanges("A").Subscribe(_game->Lifetime(), [&] { ++changes; });
  captains.AddAssignment(1, "A");
  Play(2);
  EXPECT_EQ(changes, 1);
  EXPECT_THROW(captains.AddAssignment(1, "A"), std::logic_error);
  EXPECT_THROW(captains.AddAssignment(1, "B"), std::logic_error);
  EXPECT_THROW(captains.AddAssignment(2, "A"), std::logic_error);
  EXPECT_THROW(captains.RemoveAssignment(2), std::out_of_range);
  EXPECT_THROW(captains.RemoveAssignment("B"), std::out_of_range);

  captains.RemoveAssignment("A");
  captains.AddAssignment(2, "A");
  captains.AddAssignment(1, "B");
  EXPECT_EQ(changes, 1);
  Play(2);
  EXPECT_EQ(changes, 2) << "one captain took the other's place";
  StartGame();
  EXPECT_EQ(Captain(2).AssignedShip().Value(), "A");
  EXPECT_EQ(Captain(3).AssignedShip().Value(), std::nullopt);
}

TEST_F(CaptainsTest, WhoComesFromANewerGameStaysAshore) {
  Remembered().CaptainAssignmentsSavegame.CaptainAssignments = {{99, First().Id()}, {1, "A"}};
  StartGame();
  const auto& captains = Get<CaptainAssignmentsPersistence>();
  EXPECT_EQ(captains.GetAssignedCaptain(First().Id()), std::nullopt);
  EXPECT_EQ(captains.GetAssignedCaptain("A"), 1);
}

TEST_F(CaptainsTest, SayWhatTheyCanDo) {
  struct Case {
    CaptainAbilityType ability;
    double value, duration;
    const char* says;
  };
  using enum CaptainAbilityType;
  const auto& texts = Get<CaptainAbilityLocalizationService>();
  for (const Case& c : {Case{DamageToCurrentTarget, 12.5, 0, "Fires 12.5s worth of shots at once"},
                        {HealSelf, 0.25, 0, "Mends the ship by 25%"},
                        {DefenceDeBuffCurrentTarget, -0.2, 8, "The target takes 20% more damage for 8s"},
                        {HealOverTimeSelf, 0.3, 90, "Mends the ship by 30% over 1m 30s"},
                        {MapAbilityCapacityIncrease, 1.2, 0, "Carries 20% more"}})
    EXPECT_EQ(texts.GetShortDescription(c.ability, c.value, c.duration), c.says);
  EXPECT_EQ(texts.GetShortDescription(HealSelf, 0.25, 0, Color::Rgb(0x00FF00)),
            "Mends the ship by <color=#00FF00FF>25%</color>");
  for (const std::int32_t captain : Data().Captains()) {
    const CaptainAbilityType ability = Data().GetAbilityByCaptainId(captain);
    EXPECT_EQ(texts.GetShortDescription(ability, 1, Data().GetDuration(captain)).find("Ability"),
              std::string::npos)
        << "nobody says what " << Data().GetCaptainName(captain) << " can do";
  }
}

}  // namespace
}  // namespace varnholt
