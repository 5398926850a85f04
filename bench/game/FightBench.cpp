#include <benchmark/benchmark.h>

#include "base/reactive/Disposer.h"
#include "engine/storage/Assets.h"
#include "game/balance/ImportEntityProvider.h"
#include "game/battle/combat/Fight.h"
#include "game/fleet/ShipsData.h"

// A fight without a screen takes less than a millisecond: players who are simulated fight thousands.
namespace varnholt {
namespace {

void WholeFight(benchmark::State& state) {
  const Assets assets;
  const ImportEntityProvider tables(assets.Folder("tables"));
  const ShipsData ships(tables);
  const CaptainsData captains(tables);
  double seconds = 0;
  for (auto _ : state) {
    Disposer life;
    Scheduler time;
    Fight fight(life, time, captains);
    for (std::int32_t slot = 1; slot <= 5; ++slot) {
      constexpr std::int32_t kCaptains[]{3, 7, 9, 12, 13};
      fight.Add({8 + slot, 50, slot, false, CombatantCaptainDto{kCaptains[slot - 1], 3, 20}}, ships);
      fight.Add({14 - slot, 60, slot, false, {}, true}, ships);
    }
    fight.Start();
    time.RunFrame(1. / 60);
    for (const auto& ship : fight.Player().Ships()) ship->TriggerAbility();
    while (!fight.IsOver()) time.RunFrame(1. / 60);
    seconds = time.GameTime().TotalSeconds();
  }
  state.counters["seconds_of_fight"] = seconds;
}
BENCHMARK(WholeFight)->Unit(benchmark::kMillisecond);

}  // namespace
}  // namespace varnholt
