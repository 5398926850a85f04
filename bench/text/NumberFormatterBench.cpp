#include <benchmark/benchmark.h>
#include <cstdio>

#include "base/text/NumberFormatter.h"

namespace varnholt {
namespace {

constexpr double kAmounts[] = {7, 0.123, 999.4, 1234.5, 1.234567e6, 8.7e11, 5.4321e20, 9.99e99, 123.456e180};

// An amount takes at most 200 ns.
void FormatAmount(benchmark::State& state) {
  for (std::size_t i = 0; auto _ : state)
    benchmark::DoNotOptimize(NumberFormatter::MinifyFormat(kAmounts[i++ % std::size(kAmounts)]));
}
BENCHMARK(FormatAmount);

// The floor: the C library writes three digits of it.
void FormatWithPrintf(benchmark::State& state) {
  char text[32];
  for (std::size_t i = 0; auto _ : state) {
    std::snprintf(text, sizeof text, "%.3g", kAmounts[i++ % std::size(kAmounts)]);
    benchmark::DoNotOptimize(text);
  }
}
BENCHMARK(FormatWithPrintf);

}  // namespace
}  // namespace varnholt
