#include <benchmark/benchmark.h>
#include <filesystem>

#include "engine/storage/Files.h"
#include "game/Game.h"
#include "game/reports/analytics/IAnalyticsLogger.h"
#include "packages/promises/Worker.h"
#include "tests/support/EventServer.h"

namespace varnholt {
namespace {

struct Phone {
  explicit Phone(const std::string& backend) {
    std::filesystem::remove_all(folder);
    WriteFile(folder / "platform.json", R"({"Backend": {"Address": ")" + backend + R"("}})");
  }
  ~Phone() { std::filesystem::remove_all(folder); }
  const std::filesystem::path folder = std::filesystem::temp_directory_path() / "varnholt-reports";
};

double SecondsOf(auto work) {
  const auto before = std::chrono::steady_clock::now();
  work();
  return std::chrono::duration<double>(std::chrono::steady_clock::now() - before).count();
}

// What a report costs the main thread: filling it in, and hearing in later frames that it was kept and has
// arrived. A busy minute has ten.
void ReportAnEvent(benchmark::State& state) {
  const EventServer server;
  const Phone phone(server.Url());
  const Assets assets;
  const Atlas atlas(assets.Folder("art"));
  Engine engine(&DateTime::Now);
  Hardware hardware({phone.folder, {}, true, 7, true});
  Workshop workshop(assets, atlas, engine, hardware.audio);
  Context root("GameRoot");
  Game::InstallRoot(root, engine, hardware, assets, workshop.views, workshop.texts);
  root.Start();
  auto& reports = root.Get<IAnalyticsLogger>();
  for (auto _ : state) {
    double seconds = SecondsOf([&] { reports.LogDockBought(2); });
    engine.scheduler.AwaitErrands();
    seconds += SecondsOf([&] { engine.scheduler.RunFrame(0.1); });
    state.SetIterationTime(seconds);
  }
  root.End();
}
BENCHMARK(ReportAnEvent)->UseManualTime()->Unit(benchmark::kMicrosecond)->Iterations(2000);

// From the start of the program to the island on the screen, for a new player: a server that answers, and one
// that can't be reached. Whatever the reports do or wait for, it must not show.
void FirstPicture(benchmark::State& state) {
  const bool answers = state.range(0);
  const EventServer server;
  const Assets assets;
  const Atlas atlas(assets.Folder("art"));
  for (auto _ : state) {
    const Phone phone(answers ? server.Url() : "http://127.0.0.1:1");
    Engine engine(&DateTime::Now);
    Hardware hardware({phone.folder, {}, true, 7, true});
    std::unique_ptr<Game> game;
    state.SetIterationTime(SecondsOf([&] {
      game = std::make_unique<Game>(engine, hardware, assets, atlas);
      for (int frame = 0; frame < 4; ++frame) engine.Frame(1. / Engine::kFrameRate);
      game->DrawFor(1);
    }));
    game->SavegameValue("/Id");  // throws while the island isn't there
  }
  state.SetLabel(answers ? "the server answers" : "there is no server");
}
BENCHMARK(FirstPicture)->Arg(1)->Arg(0)->UseManualTime()->Unit(benchmark::kMillisecond)->Iterations(20);

}  // namespace
}  // namespace varnholt
