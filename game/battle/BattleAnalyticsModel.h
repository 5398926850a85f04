/*
 * Reports a finished battle to the analytics logger as a map of texts. Adventure battles are
 * always logged, with their evolution and attempt, while saga battles are logged only from the
 * current level on. It also counts the adventure's attempts, so it must be called once for each
 * battle.
 */
#pragma once
#include "game/battle/BattleResultDto.h"
#include "game/battle/IBattleModeSelectionModel.h"
#include "game/battle/adventure/AdventureBattlePersistence.h"
#include "game/battle/saga/SagaBattlesPersistence.h"
#include "game/reports/analytics/IAnalyticsLogger.h"

namespace varnholt {

// Tells the diary how battles went, unless their level of the saga was won before.
class BattleAnalyticsModel {
 public:
  BattleAnalyticsModel(const IBattleModeSelectionModel& mode, const SagaBattlesPersistence& saga,
                       AdventureBattlePersistence& adventure, IAnalyticsLogger& diary)
      : _mode(mode), _saga(saga), _adventure(adventure), _diary(diary) {}

  void LogBattleFought(std::int32_t level, BattleResult result) {
    const BattleMode mode = _mode.SelectedBattleMode().Value();
    const bool isAdventure = mode == BattleMode::Adventure;
    // Comes before the context is filled, so that the attempt logged below already includes this
    // battle.
    if (isAdventure) _adventure.IncreaseAttempts();
    // With the saga's current level at 8, a fight at level 7 is left out and one at level 8 is
    // logged.
    if (!isAdventure && level < _saga.CurrentLevel().Value()) return;
    // Whatever is not a Victory is logged as Lost, Cancelled included.
    std::map<std::string, std::string> context{{"BattleMode", EnumHelper<BattleMode>::NameOf(mode)},
                                               {"Level", std::to_string(level)},
                                               {"Outcome", result == BattleResult::Victory ? "Won" : "Lost"}};
    if (isAdventure) {
      context["Evolution"] = std::to_string(_adventure.CurrentEvolution().Value());
      context["Attempt"] = std::to_string(_adventure.Attempts().Value());
    }
    _diary.LogBattleFought(context);
  }

 private:
  const IBattleModeSelectionModel& _mode;
  const SagaBattlesPersistence& _saga;
  AdventureBattlePersistence& _adventure;
  IAnalyticsLogger& _diary;
};

}  // namespace varnholt
