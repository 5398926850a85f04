#include <benchmark/benchmark.h>
#include <filesystem>

#include "game/Game.h"
#include "game/shell/savegame/GameSavegame.h"

namespace varnholt {
namespace {

// How long each of the game's contexts takes to come up for a new player, everything in it made and started.
void ContextComesUp(benchmark::State& state) {
  const std::filesystem::path folder = std::filesystem::temp_directory_path() / "varnholt-contexts";
  const Assets assets;
  const Atlas atlas(assets.Folder("art"));
  for (auto _ : state) {
    std::filesystem::remove_all(folder);
    std::filesystem::create_directories(folder);
    Engine engine(&DateTime::Now);
    Hardware hardware({folder, {}, true, 7});
    Workshop workshop(assets, atlas, engine, hardware.audio);
    const auto bringUp = [&](Context& context) {
      const auto before = std::chrono::steady_clock::now();
      context.Start();
      return std::chrono::duration<double>(std::chrono::steady_clock::now() - before).count();
    };
    Context root("GameRoot"), savegame("Savegame", &root), game("Game", &savegame);
    const auto before = std::chrono::steady_clock::now();
    Game::InstallRoot(root, engine, hardware, assets, workshop.views, workshop.texts);
    Game::InstallFeatures(savegame, game);
    const double binding = std::chrono::duration<double>(std::chrono::steady_clock::now() - before).count();
    const double seconds[] = {binding, bringUp(root), bringUp(savegame), bringUp(game)};
    state.SetIterationTime(seconds[state.range(0)]);
    game.End();
    savegame.End();
    root.End();
  }
  constexpr const char* kNames[] = {"all bound", "GameRoot", "Savegame", "Game"};
  state.SetLabel(kNames[state.range(0)]);
  std::filesystem::remove_all(folder);
}
BENCHMARK(ContextComesUp)->DenseRange(0, 3)->UseManualTime()->Unit(benchmark::kMillisecond)->Iterations(20);

}  // namespace
}  // namespace varnholt
