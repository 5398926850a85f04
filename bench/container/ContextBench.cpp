#include <benchmark/benchmark.h>
#include <utility>

#include "base/container/Context.h"

namespace varnholt {
namespace {

constexpr int kServices = 500;

template <int N>
struct IService {
  virtual ~IService() = default;
  virtual int Value() = 0;
};

// One of the services bound before.
constexpr int Earlier(int service, int wish) {
  const int reach = service < 60 ? service : 60;
  return service - 1 - (service * 31 + wish * 17) % reach;
}

// A game's worth of classes: each wants eight others, every third has a start-up hook.
struct NoHook {};
struct Starts : IInitializable {
  void Initialize() override { ++started; }
  int started = 0;
};
template <int N>
struct ServiceN final : IService<N>, std::conditional_t<N % 3 == 0, Starts, NoHook> {
  using Interfaces = Serves<IService<N>>;
  template <int W>
  using Wish = IService<Earlier(N, W)>&;
  ServiceN(Wish<0> a, Wish<1>, Wish<2>, Wish<3>, Wish<4>, Wish<5>, Wish<6>, Wish<7>)
      : _value(a.Value() + 1) {}
  int Value() override { return _value; }

 private:
  int _value;
};
template <>
struct ServiceN<0> final : IService<0> {
  using Interfaces = Serves<IService<0>>;
  int Value() override { return 1; }
};

template <int... N>
void BindAll(Context& context, std::integer_sequence<int, N...>) {
  // A list, as clang nests no more than 256 parts of a fold.
  static_cast<void>(std::initializer_list<int>{(context.Single<ServiceN<N>>().AtOnce(), 0)...});
}

// All of it within 1 ms: bind, make, start, end.
void FiveHundredServicesUpAndDown(benchmark::State& state) {
  for (auto _ : state) {
    Context context("Game");
    BindAll(context, std::make_integer_sequence<int, kServices>());
    context.Start();
    benchmark::DoNotOptimize(context.Get<IService<kServices - 1>>().Value());
  }
}
BENCHMARK(FiveHundredServicesUpAndDown)->Unit(benchmark::kMillisecond);

void CheckFiveHundredServices(benchmark::State& state) {
  Context context("Game");
  BindAll(context, std::make_integer_sequence<int, kServices>());
  for (auto _ : state)
    if (!context.Check().empty()) state.SkipWithError("a wish is not fulfilled");
}
BENCHMARK(CheckFiveHundredServices)->Unit(benchmark::kMillisecond);

// A ship's or a battle's.
void SmallContextUpAndDown(benchmark::State& state) {
  Context game("Game");
  BindAll(game, std::make_integer_sequence<int, 10>());
  game.Start();
  for (auto _ : state) {
    Context ship("Ship", &game);
    ship.Single<ServiceN<9>>().AtOnce();
    ship.Start();
  }
}
BENCHMARK(SmallContextUpAndDown);

}  // namespace
}  // namespace varnholt
