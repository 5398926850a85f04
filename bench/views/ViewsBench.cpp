#include <benchmark/benchmark.h>

#include "engine/audio/AudioPlayer.h"
#include "engine/loop/Engine.h"
#include "engine/render/Atlas.h"
#include "engine/views/Workshop.h"

// A panel must open within a frame, and thirty open ones must cost next to nothing while nobody touches them.
namespace varnholt {
namespace {

struct Interface {
  Assets assets;
  Atlas pictures{assets.Folder("art")};
  Engine engine{&DateTime::Now};
  AudioPlayer audio;
  Workshop workshop{assets, pictures, engine, audio};
  Canvas& canvas = engine.stage.AddCanvas("Panels", SortingLayer::Panels);
};

void OpenAPanel(benchmark::State& state) {
  Interface ui;
  for (auto _ : state) {
    Node& panel = ui.workshop.views.LoadSample("ShipPanelView", ui.canvas.Root());
    ui.engine.Frame(1.0 / 60);
    benchmark::DoNotOptimize(ui.canvas.Drawn());
    panel.Destroy();
    ui.engine.Frame(1.0 / 60);
  }
}
BENCHMARK(OpenAPanel)->Unit(benchmark::kMicrosecond);

void ThirtyStillPanels(benchmark::State& state) {
  Interface ui;
  for (int i = 0; i < 30; ++i) ui.workshop.views.LoadSample("ShipPanelView", ui.canvas.Root());
  ui.engine.Frame(1.0 / 60);
  for (auto _ : state) ui.engine.Frame(1.0 / 60);
}
BENCHMARK(ThirtyStillPanels)->Unit(benchmark::kMicrosecond);

void FindWhatAFingerTouchesBehindThirtyPanels(benchmark::State& state) {
  Interface ui;
  for (int i = 0; i < 30; ++i) ui.workshop.views.LoadSample("ShipPanelView", ui.canvas.Root());
  ui.engine.Frame(1.0 / 60);
  for (auto _ : state) benchmark::DoNotOptimize(ui.engine.events.At({540, 1900}));
}
BENCHMARK(FindWhatAFingerTouchesBehindThirtyPanels)->Unit(benchmark::kMicrosecond);

}  // namespace
}  // namespace varnholt
