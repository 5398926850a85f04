#include <benchmark/benchmark.h>
#include <fcntl.h>
#include <filesystem>
#include <fmt/format.h>
#include <unistd.h>
#include <zlib.h>

#include "base/logging/Logger.h"
#include "engine/storage/Files.h"
#include "engine/storage/PlayerPrefsService.h"
#include "game/shell/savegame/NewSavegame.h"
#include "game/shell/savegame/SavegameStore.h"
#include "packages/savegameframework/SavegameDto.h"

namespace varnholt {
namespace {

// An island after months: a hundred ships, all captains, all missions.
GameSavegame FullSavegame() {
  GameSavegame savegame = NewSavegame(DateTime::Now(), "1.7.0", "54");
  SavegameData& data = savegame.Data;
  for (int i = 0; i < 100; ++i) {
    ShipSavegame ship = data.ShipsPoolSavegame.ShipSavegames.front();
    ship.Id = fmt::format("43400cda-56aa-4637-945d-{:012}", 7919 * i);
    ship.ShipType = i % 20 + 1;
    ship.Level = 37 * i;
    data.ShipsPoolSavegame.ShipSavegames.push_back(ship);
  }
  for (int i = 1; i <= 16; ++i) {
    data.CaptainsPoolSavegame.CaptainSavegames.push_back({i, 40 * i, i % 5, 1234.5 * i});
    data.CaptainAssignmentsSavegame.CaptainAssignments[i] = data.ShipsPoolSavegame.ShipSavegames.back().Id;
  }
  for (int i = 1; i <= 60; ++i) {
    const MissionSavegame mission{i, {{i, 0.5 * i, {}}, {i + 1, 1e12 / i, i}}, {{i, 1, {}}}, i % 2 == 0};
    data.MissionFeatureSavegame.MissionBundleSavegames.push_back({i, mission, i % 7, {{i, 3, {}}}});
  }
  return savegame;
}

std::filesystem::path File() { return std::filesystem::temp_directory_path() / "varnholt_bench.json"; }

// All that the main thread does for a save: at most 3 ms, so that no frame is missed.
void TakeASnapshot(benchmark::State& state) {
  const GameSavegame savegame = FullSavegame();
  for (auto _ : state) benchmark::DoNotOptimize(SavegameSnapshot(savegame));
}
BENCHMARK(TakeASnapshot)->Unit(benchmark::kMillisecond);

void SaveWhole(benchmark::State& state) {
  const GameSavegame savegame = FullSavegame();
  for (auto _ : state) WriteFile(File(), SavegameSnapshot(savegame).Pack());
}
BENCHMARK(SaveWhole)->Unit(benchmark::kMillisecond)->UseRealTime();

// The floor of SaveWhole, which takes at most 1.3 times as long: the same text packed and put on the disk.
void PackAndWriteBare(benchmark::State& state) {
  const std::string text = ToJson(FullSavegame()), fresh = File().string() + ".new";
  std::string packed(compressBound(text.size()), '\0');
  for (auto _ : state) {
    uLongf size = packed.size();
    compress(reinterpret_cast<Bytef*>(packed.data()), &size, reinterpret_cast<const Bytef*>(text.data()),
             text.size());
    const int file = open(fresh.c_str(), O_WRONLY | O_CREAT | O_TRUNC, 0600);
    if (write(file, packed.data(), size) != static_cast<ssize_t>(size))
      state.SkipWithError("the disk is full");
    fsync(file);
    close(file);
    std::filesystem::rename(fresh, File());
  }
}
BENCHMARK(PackAndWriteBare)->Unit(benchmark::kMillisecond)->UseRealTime();

// At most 20 ms.
void Load(benchmark::State& state) {
  const std::string text = SavegameSnapshot(FullSavegame()).Pack();
  const auto folder = std::filesystem::temp_directory_path() / "varnholt_bench";
  Scheduler scheduler;
  Logger log;
  PreferenceStore preferences(folder / "preferences.json");
  PlayerPrefsService prefs(preferences);
  const SavegameStore store(folder, scheduler, prefs, log);
  for (auto _ : state) benchmark::DoNotOptimize(store.LoadByText(text));
}
BENCHMARK(Load)->Unit(benchmark::kMillisecond);

}  // namespace
}  // namespace varnholt
