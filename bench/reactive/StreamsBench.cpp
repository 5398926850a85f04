#include <benchmark/benchmark.h>
#include <functional>

#include "base/reactive/CombineLatest.h"
#include "base/reactive/Disposer.h"
#include "base/reactive/ReactiveProperty.h"

namespace varnholt {
namespace {

// The floor of all the others: a call that the compiler can't leave out.
void BareCall(benchmark::State& state) {
  long sum = 0;
  std::function<void(int)> f = [&](int v) { sum += v; };
  int i = 0;
  for (auto _ : state) {
    benchmark::DoNotOptimize(f);
    f(++i);
  }
  benchmark::DoNotOptimize(sum);
}
BENCHMARK(BareCall);

// A change, heard by so many subscribers. One: at most 6 bare calls.
void PropertySet(benchmark::State& state) {
  long sum = 0;
  Disposer life;
  ReactiveProperty<int> level;
  for (int i = 0; i < state.range(0); ++i) level.Subscribe(life, [&](int v) { sum += v; });
  int i = 0;
  for (auto _ : state) level.Set(++i);
  benchmark::DoNotOptimize(sum);
}
BENCHMARK(PropertySet)->Arg(0)->Arg(1)->Arg(10);

// At most 15 bare calls.
void CombineAndSelect(benchmark::State& state) {
  long sum = 0;
  Disposer life;
  ReactiveProperty<int> cash, price;
  CombineLatest(cash, price, [](int x, int y) {
    return std::pair(x, y);
  }).Select([](std::pair<int, int> p) {
      return p.first + p.second;
    }).Subscribe(life, [&](int v) { sum += v; });
  int i = 0;
  for (auto _ : state) cash.Set(++i);
  benchmark::DoNotOptimize(sum);
}
BENCHMARK(CombineAndSelect);

// As fast among many others as alone.
void SubscribeAndEnd(benchmark::State& state) {
  long sum = 0;
  Disposer life;
  ReactiveProperty<int> level;
  const auto subscribe = [&] { return level.Subscribe(life, [&](int v) { sum += v; }); };
  for (int i = 0; i < state.range(0); ++i) subscribe();
  for (auto _ : state) subscribe()->Dispose();
  benchmark::DoNotOptimize(sum);
}
BENCHMARK(SubscribeAndEnd)->Arg(0)->Arg(100'000);

}  // namespace
}  // namespace varnholt
