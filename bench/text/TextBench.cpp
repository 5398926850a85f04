#include <benchmark/benchmark.h>

#include "engine/render/DrawList.h"
#include "engine/scene/Node.h"
#include "engine/text/Letters.h"
#include "engine/text/Text.h"

namespace varnholt {
namespace {

struct NoPictures final : ISprites {
  const Sprite& Find(std::string_view) const override { return none; }
  bool Has(std::string_view) const override { return false; }
  Sprite none;
};

const TextStyle kCounter{.name = "hud", .size = 45, .fat = 0.055f, .hasRim = true};

// 183 letters with their rims, as a full panel needs them once: about a frame.
void DrawLettersFirst(benchmark::State& state) {
  NoPictures pictures;
  const Letters letters(pictures);
  for (auto _ : state) {
    GlyphPage page(letters.typeface);
    for (std::uint32_t glyph = 10; glyph < 193; ++glyph)
      for (const float grown : {0.0275f, 0.1125f}) benchmark::DoNotOptimize(page.Find(glyph, 45, grown));
  }
}
BENCHMARK(DrawLettersFirst)->Unit(benchmark::kMillisecond);

// A counter that runs: a few microseconds for each new number.
void ShowNumber(benchmark::State& state) {
  NoPictures pictures;
  Letters letters(pictures);
  Node node("Counter");
  Text& text = node.Add<Text>(letters, kCounter);
  DrawList list;
  const char* const numbers[] = {"12.34M", "12.35M", "12.36M"};
  for (std::size_t i = 0; auto _ : state) {
    text.SetText(numbers[i++ % 3]);
    list.Clear();
    text.Draw(list);
  }
}
BENCHMARK(ShowNumber)->Unit(benchmark::kMicrosecond);

}  // namespace
}  // namespace varnholt
