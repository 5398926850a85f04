#include <cstdlib>
#include <gtest/gtest.h>

#include "base/reactive/Disposer.h"
#include "engine/storage/Assets.h"
#include "game/player/settings/LanguageMemory.h"
#include "tests/support/TestFolder.h"

namespace varnholt {
namespace {

TEST(LanguageMemoryTest, BeginsWithTheDevicesLanguageAndKeepsAChosenOne) {
  const TestFolder folder;
  PreferenceStore preferences(folder / "preferences.json");
  const auto startOn = [&](const char* device, const char* choice) {
    setenv("LC_ALL", device, 1);
    Texts texts(Assets().Folder("texts"));
    Disposer life;
    LanguageMemory memory(life, texts, preferences);
    memory.Initialize();
    std::string language = texts.Language().Value();
    if (choice) texts.SetLanguage(choice);
    return language;
  };
  EXPECT_EQ(startOn("fr_FR.UTF-8", nullptr), "en") << "a language that the game doesn't speak";
  EXPECT_EQ(startOn("de_AT.UTF-8", nullptr), "de");
  EXPECT_EQ(startOn("de_AT.UTF-8", "en"), "de");
  EXPECT_EQ(startOn("de_AT.UTF-8", nullptr), "en") << "the player wants it so";
  setenv("LC_ALL", "C", 1);
}

}  // namespace
}  // namespace varnholt
