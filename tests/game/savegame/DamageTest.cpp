#include <cstdlib>
#include <gtest/gtest.h>
#include <random>

#include "base/logging/Logger.h"
#include "base/records/JsonRecord.h"
#include "engine/storage/PlayerPrefsService.h"
#include "game/savegame/NewSavegame.h"
#include "game/savegame/SavegameStore.h"
#include "packages/savegameframework/SavegameDto.h"
#include "tests/support/TestFolder.h"

namespace varnholt {
namespace {

// Flips, cuts, doubles and swaps pieces of a text, or puts in what a parser may stumble over.
std::string Damaged(std::string text, std::mt19937& luck) {
  const auto below = [&luck](std::size_t count) { return luck() % std::max<std::size_t>(1, count); };
  for (std::size_t times = 1 + below(4); times > 0 && !text.empty(); --times) {
    const std::size_t at = below(text.size()),
                      length = 1 + below(std::min<std::size_t>(64, text.size() - at));
    const std::string piece = text.substr(at, length);
    constexpr const char* kPieces[] = {"{",
                                       "[",
                                       "]",
                                       "}",
                                       "\"",
                                       "\\u0000",
                                       "null",
                                       "-1",
                                       "1e999",
                                       "\xff",
                                       "",
                                       "99999999999999999999",
                                       "{\"Version\":21,",
                                       "\"Data\":"};
    switch (below(5)) {
      case 0:
        text[at] = static_cast<char>(text[at] ^ (1 << below(8)));
        break;
      case 1:
        text.erase(at, length);
        break;
      case 2:
        text.insert(below(text.size()), piece);
        break;
      case 3:
        text.replace(at, length, kPieces[below(std::size(kPieces))]);
        break;
      default:
        text.resize(at);
    }
  }
  return text;
}

// Each damaged text is loaded or refused. SAVEGAMES=100000 tries so many.
TEST(DamagedSavegames, AreLoadedOrRefused) {
  const TestFolder folder;
  Scheduler scheduler;
  Logger log;
  PreferenceStore preferences(folder / "preferences.json");
  PlayerPrefsService prefs(preferences);
  const SavegameStore store(folder, scheduler, prefs, log);

  const GameSavegame whole = NewSavegame(DateTime::Parse("2026-03-01T09:00:00Z"), "1", "1");
  const std::string plain = ToJson(whole), packed = SavegameSnapshot(whole).Pack();
  std::string old = plain;
  old.replace(old.find("\"Version\":23"), 12, "\"Version\":2");
  const std::string* const texts[] = {&plain, &packed, &old};
  const char* const wanted = std::getenv("SAVEGAMES");
  std::mt19937 luck(7);
  int loaded = 0, refused = 0;
  for (int left = wanted ? std::atoi(wanted) : 1000; left > 0; --left) {
    const std::string text = Damaged(*texts[luck() % 3], luck);
    try {
      store.LoadByText(text);
      ++loaded;
    } catch (const LoadError&) {
      ++refused;
    } catch (const std::exception& error) {
      FAIL() << error.what() << " for " << text;
    }
  }
  EXPECT_GT(loaded, 0);
  EXPECT_GT(refused, loaded);
}

}  // namespace
}  // namespace varnholt
