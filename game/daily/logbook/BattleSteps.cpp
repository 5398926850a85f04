#include "game/daily/logbook/BattleSteps.h"

#include <algorithm>

namespace varnholt {

using enum NextStep::Task;

BattleSteps::BattleSteps(IDisposer& life, const Surroundings& around) : _around(around) {
  around.AfterBattle.BattleResultDto().Subscribe(life, [this](const BattleResultDto& result) {
    const bool isLost = result.BattleResult == BattleResult::Defeat;
    if (_around.Mode.SelectedBattleMode().Value() == BattleMode::Adventure)
      _lostAdventure = isLost ? _around.Forecast.Adventure() : 0;
    else if (result.BattleLevel >= _around.Saga.CurrentLevel().Value() - 1)
      _lostSaga = isLost ? _around.Forecast.Saga() : 0;
  });
}

std::optional<NextStep> BattleSteps::FirstBattle() const {
  if (!_around.BattleUnlock.IsUnlocked().Value() || HasFought()) return {};
  if (_around.BattleUnlock.IsBuilt().Value())
    return NextStep{FightFirstBattle, [this] { return HasFought(); }};
  return NextStep{BuildBeacon, [this] { return _around.BattleUnlock.IsBuilt().Value(); }};
}

std::optional<NextStep> BattleSteps::NextBattle() const {
  if (!HasFought() || !_around.Energy.CanBuy(_around.Config.BattleEnergyCost)) return {};
  if (IsPromising(_around.Forecast.Saga(), _lostSaga)) {
    const auto& level = _around.Saga.CurrentLevel();
    return NextStep{.What = WinBattles,
                    .IsDone = [&level, now = level.Value()] { return level.Value() > now; },
                    .ShipType = NextBlueprint(),
                    .Level = level.Value()};
  }
  if (!_around.AdventureUnlock.IsUnlocked().Value() ||
      !IsPromising(_around.Forecast.Adventure(), _lostAdventure))
    return {};
  const auto& level = _around.Adventure.CurrentLevel();
  return NextStep{.What = SailOnAdventure,
                  .IsDone = [&level, now = level.Value()] { return level.Value() > now; }};
}

std::int32_t BattleSteps::NextBlueprint() const {
  constexpr std::int32_t kNear = 3;  // battles
  const std::int32_t won = _around.Saga.CurrentLevel().Value() - 1;
  const std::vector<SizeType>& free = _around.Docks.CurrentAvailableDocksTypes().Value();
  for (const std::int32_t type : _around.SagaTable.GetNextShipBlueprintsAfterBattleLevel(won))
    if (_around.SagaTable.GetBlueprintUnlockPoint(type) <= won + kNear &&
        std::ranges::count(free, _around.ShipTable.GetShipSizeType(type)) > 0)
      return type;
  return 0;
}

}  // namespace varnholt
