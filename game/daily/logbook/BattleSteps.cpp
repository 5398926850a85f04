#include "game/daily/logbook/BattleSteps.h"

#include <algorithm>

namespace varnholt {

using enum NextStep::Task;

std::optional<NextStep> BattleSteps::FirstBattle() const {
  if (!_around.Battles.IsUnlocked().Value() || HasFought()) return {};
  if (_around.Battles.IsBuilt().Value()) return NextStep{FightFirstBattle, [this] { return HasFought(); }};
  return NextStep{BuildBeacon, [this] { return _around.Battles.IsBuilt().Value(); }};
}

std::optional<NextStep> BattleSteps::NextBlueprint() const {
  constexpr std::int32_t kNear = 3;  // battles
  if (!HasFought() || !_around.Energy.CanBuy(_around.Fights.BattleEnergyCost)) return {};
  const std::int32_t won = _around.Saga.CurrentLevel().Value() - 1;
  const std::vector<SizeType>& free = _around.Docks.CurrentAvailableDocksTypes().Value();
  for (const std::int32_t type : _around.Levels.GetNextShipBlueprintsAfterBattleLevel(won)) {
    const std::int32_t level = _around.Levels.GetBlueprintUnlockPoint(type);
    if (level <= won + kNear && std::ranges::count(free, _around.Data.GetShipSizeType(type)) > 0)
      return NextStep{.What = WinBattles,
                      .IsDone = [this, level] { return _around.Saga.CurrentLevel().Value() > level; },
                      .ShipType = type};
  }
  return {};
}

}  // namespace varnholt
