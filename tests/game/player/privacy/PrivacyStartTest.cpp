#include <gtest/gtest.h>

#include "engine/storage/Assets.h"
#include "engine/storage/Files.h"
#include "game/Game.h"
#include "tests/support/TestFolder.h"

namespace varnholt {
namespace {

// In how many frames the island can be played; 0: not in ten seconds.
int FramesToTheIsland(const char* settings, const char* preferences = "{}", bool network = true) {
  const TestFolder folder;
  WriteFile(folder / "platform.json", settings);
  WriteFile(folder / "preferences.json", preferences);
  const Assets assets;
  const Atlas atlas(assets.Folder("art"));
  Engine engine([] { return DateTime::Parse("2026-03-01T09:00:00Z"); });
  Hardware hardware({folder, {}, true, 7, network});
  Game game(engine, hardware, assets, atlas);
  for (int frame = 1; frame <= 100; ++frame) {
    engine.Frame(0.1);
    try {
      game.SavegameValue("/Id");
      return frame;
    } catch (const std::runtime_error&) {  // it is still being loaded
    }
  }
  return 0;
}

TEST(PrivacyStart, OnlyAQuestionStandsBetweenThePlayerAndTheIsland) {
  constexpr int kFrames = 3;  // one for the loading screen, and two for what was earned meanwhile
  EXPECT_EQ(FramesToTheIsland("{}"), kFrames);
  EXPECT_EQ(FramesToTheIsland("{}", "{}", false), kFrames) << "without a network";
  EXPECT_EQ(FramesToTheIsland(R"({"Consent": {"ShouldCollectConsent": true, "SecondsToAnswer": 2}})"),
            kFrames)
      << "the platform is slow";
  EXPECT_EQ(FramesToTheIsland(R"({"Consent": {"SecondsToAnswer": 1000}})"), kFrames) << "it never answers";
  EXPECT_EQ(FramesToTheIsland("{}", R"({"ZudireZavod.DataPrivacy.Consents": "[{"})"), kFrames)
      << "the last answer is damaged";
  EXPECT_EQ(FramesToTheIsland(
                R"({"Privacy": {"IsAgeGateEnabled": true, "IsAbTesting": true, "AbTestStartTime": "soon"}})"),
            kFrames)
      << "the age gate is set up wrongly";

  EXPECT_EQ(FramesToTheIsland(R"({"Consent": {"ShouldCollectConsent": true}})"), 0);
  EXPECT_EQ(FramesToTheIsland(R"({"Privacy": {"IsAgeGateEnabled": true}})"), 0);
}

}  // namespace
}  // namespace varnholt
