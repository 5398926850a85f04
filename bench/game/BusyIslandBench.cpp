#include <algorithm>
#include <benchmark/benchmark.h>
#include <chrono>
#include <fstream>

#include "base/records/JsonRecord.h"
#include "engine/storage/Assets.h"
#include "game/Game.h"
#include "game/balance/ImportEntityProvider.h"
#include "game/fleet/docks/DocksData.h"
#include "game/shell/savegame/NewSavegame.h"
#include "tests/support/TestFolder.h"

// A phone must not get warm from looking at the island: with every dock bought and all ships at sea a frame
// takes at most 2 ms of our own work, drawing aside. The new player's island is the floor. Each frame is one
// at 60 in a second; the slowest of a hundred counts, too.
namespace varnholt {
namespace {

// All make the shortest trip there is, and at the same time.
GameSavegame AllDocksBought(DateTime now) {
  GameSavegame savegame = NewSavegame(now, "1", "1");
  auto& docks = savegame.Data.DocksPoolSavegame.DockSavegames;
  auto& ships = savegame.Data.ShipsPoolSavegame.ShipSavegames;
  docks.clear();
  ships.clear();
  const DocksData data{ImportEntityProvider(Assets().Folder("tables"))};
  for (std::int32_t dock = 0; dock < data.GetMaxDocks(); ++dock) {
    const auto size = static_cast<std::int32_t>(data.GetDockType(dock));
    const std::string id = "Ship" + std::to_string(dock);
    docks.push_back({size, id});
    ships.push_back({id, 1, 20, {}, true, ShipLocation::Docked});
  }
  return savegame;
}

void Frame(benchmark::State& state, bool busy) {
  const TestFolder folder;
  const Assets assets;
  const Atlas atlas(assets.Folder("art"));
  DateTime now = DateTime::Parse("2026-03-01T09:00:00Z");
  if (busy) std::ofstream(folder / "savegame.json") << ToJson(AllDocksBought(now));
  Engine engine([&now] { return now; });
  Hardware hardware({folder, {}, true, 7});
  Game game(engine, hardware, assets, atlas);
  const auto frame = [&] {
    now = now + TimeSpan{TimeSpan::kPerSecond / 60};
    engine.Frame(1. / 60);
    game.DrawFor(1);
  };
  for (int i = 0; i < 600; ++i) frame();
  if (busy && game.SavegameValue("/Data/StatisticsSavegame/SailedTimesLifetime") == "0")
    return state.SkipWithError("no ship has come home");

  std::vector<double> times;
  for (auto _ : state) {
    const auto start = std::chrono::steady_clock::now();
    frame();
    times.push_back(
        std::chrono::duration<double, std::milli>(std::chrono::steady_clock::now() - start).count());
  }
  std::ranges::sort(times);
  state.counters["one_of_100_ms"] = times[times.size() * 99 / 100];
}
BENCHMARK_CAPTURE(Frame, NewIsland, false)->Unit(benchmark::kMillisecond)->Iterations(3600);
BENCHMARK_CAPTURE(Frame, BusyIsland, true)->Unit(benchmark::kMillisecond)->Iterations(3600);

}  // namespace
}  // namespace varnholt
