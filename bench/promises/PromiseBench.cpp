#include <benchmark/benchmark.h>
#include <functional>
#include <memory>

#include "base/reactive/Disposer.h"
#include "packages/promises/Promise.h"

namespace varnholt {
namespace {

// The floor: what a chain of three needs at least, four shared objects and four calls.
void FourSharedCalls(benchmark::State& state) {
  int sum = 0;
  for (auto _ : state)
    for (int i = 0; i < 4; ++i) {
      const auto call = std::make_shared<std::function<void(int)>>([&sum](int v) { sum += v; });
      benchmark::DoNotOptimize(call.get());
      (*call)(i);
    }
}
BENCHMARK(FourSharedCalls);

void PromiseChainedThreeTimes(benchmark::State& state) {
  int sum = 0;
  for (auto _ : state) {
    std::optional<IResolver<int>> resolver;
    Promise::Create<int>([&](const IResolver<int>& r) { resolver = r; })
        .ThenSelect([](int v) { return v + 1; })
        .ThenSelect([](int v) { return v + 1; })
        .ThenSelect([&sum](int v) { return sum += v; });
    resolver->Resolve(1);
  }
  benchmark::DoNotOptimize(sum);
}
BENCHMARK(PromiseChainedThreeTimes);

void PromiseHeardWithAnOwner(benchmark::State& state) {
  int sum = 0;
  Disposer life;
  for (auto _ : state) {
    std::optional<IResolver<int>> resolver;
    Promise::Create<int>([&](const IResolver<int>& r) { resolver = r; }).Then(life, [&sum](int v) {
      sum += v;
    });
    resolver->Resolve(1);
  }
  benchmark::DoNotOptimize(sum);
}
BENCHMARK(PromiseHeardWithAnOwner);

}  // namespace
}  // namespace varnholt
