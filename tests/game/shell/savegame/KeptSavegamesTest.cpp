#include <fmt/format.h>
#include <gtest/gtest.h>

#include "base/logging/LogConsole.h"
#include "base/records/JsonRecord.h"
#include "engine/storage/Assets.h"
#include "game/Game.h"
#include "game/shell/savegame/GameSavegame.h"
#include "tests/support/TestFolder.h"

namespace varnholt {
namespace {

// What a player would miss first.
std::string WhatMatters(const GameSavegame& savegame) {
  const SavegameData& data = savegame.Data;
  std::string ships, docks, parts, blueprints;
  for (const ShipSavegame& ship : data.ShipsPoolSavegame.ShipSavegames)
    ships += fmt::format(" {} of level {}{},", ship.ShipType, ship.Level, ship.IsAutomated ? " alone" : "");
  for (const DockSavegame& dock : data.DocksPoolSavegame.DockSavegames)
    docks += fmt::format(" {}{}", dock.DockSize, dock.DockedShipId.empty() ? " empty" : "");
  for (const ShipPartsSavegame& part : data.ShipPartsPoolSavegame.ShipPartSavegames)
    if (part.ShipPartAmount) parts += fmt::format(" {} for {}", part.ShipPartAmount, part.ShipType);
  for (const std::int32_t type : data.ShipBlueprintSavegame.UnlockedShipBlueprints)
    blueprints += fmt::format(" {}", type);
  const StatisticsSavegame& past = data.StatisticsSavegame;
  const FirstTimeUserExperience& known = data.TutorialSavegame.FirstTimeUserExperience;
  return fmt::format(
      "{} gold of {} in {} trips, day {}, {} s played; ships{} docks{}; parts{}; blueprints{}; {}",
      data.CashSavegame.Amount, past.GoldEarnedLifetime, past.SailedTimesLifetime,
      data.SessionSavegame.UniqueDaysPlayed, data.SessionSavegame.OverallPlayTimeTicks / TimeSpan::kPerSecond,
      ships, docks, parts, blueprints, known.FirstShipAutomationComplete ? "knows the yard" : "is new");
}

// Islands of players, as the first version that people had left them. They are never written anew: whatever
// becomes of the game, it opens them with everything in them.
TEST(KeptSavegames, OpenWithEverythingInThem) {
  const Assets assets;
  const Atlas atlas(assets.Folder("art"));
  const std::filesystem::path kept = assets.Folder("views") / "../../tests/game/shell/savegame/kept";
  struct Case {
    const char *name, *id, *left, *whatMatters;
  };
  for (const Case& c : {
           Case{"first-morning", "4c40db57-c0da-47c9-9578-62edecb08b64", "2026-03-01T09:00:24Z",
                "0 gold of 5 in 1 trips, day 1, 23 s played; ships 1 of level 2, docks 1; parts; "
                "blueprints 1 2; is new"},
           {"first-hour", "78284657-ce96-49f7-a587-d56ff515514f", "2026-03-01T09:19:49Z",
            "890 gold of 46313 in 223 trips, day 1, 1188 s played; ships 1 of level 26 alone, "
            "1 of level 26 alone, 2 of level 10, 2 of level 1, docks 1 1 2 2; parts; "
            "blueprints 1 2; knows the yard"},
           {"first-week", "78284657-ce96-49f7-a587-d56ff515514f", "2026-03-07T14:23:17Z",
            "871884 gold of 84116806 in 3436 trips, day 6, 12199 s played; ships 1 of level 100 alone, "
            "1 of level 94 alone, 2 of level 63 alone, 2 of level 60 alone, "
            "docks 1 1 2 2 3 empty 4 empty 1 empty 2 empty; parts; blueprints 1 2; knows the yard"},
       }) {
    SCOPED_TRACE(c.name);
    const TestFolder folder;
    copy_file(kept / (std::string(c.name) + ".json"), folder / "savegame.json");
    std::vector<std::string> log;
    LogConsole::Listener = [&log](const std::string& line) { log.push_back(line); };
    for (const char* start : {"the first", "the next"}) {
      SCOPED_TRACE(start);
      Engine engine([&c] { return DateTime::Parse(c.left); });
      Hardware hardware({folder, {}, true, 7, false});
      Game game(engine, hardware, assets, atlas);
      for (int frame = 0; frame < 30; ++frame) engine.Frame(1.0 / 60);
      const auto played = FromJson<GameSavegame>(game.SavegameValue(""));
      EXPECT_EQ(played.Id, c.id);
      EXPECT_EQ(WhatMatters(played), c.whatMatters);
      engine.dispatcher.Quit.OnNext();
    }
    LogConsole::Listener = {};
    EXPECT_EQ(log, std::vector<std::string>());
  }
}

}  // namespace
}  // namespace varnholt
