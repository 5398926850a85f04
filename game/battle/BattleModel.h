/*
 * Gives one place to start a battle, watch it and read its forecast. Life, damage and events are
 * passed through from Fight, while the level comes from the level selection and is read anew at
 * each call. The forecast is a property of its own that is worked out again whenever the life or
 * damage per second of either side changes.
 */
#pragma once
#include "game/balance/BattleShipConfig.h"
#include "game/battle/AfterBattleModel.h"
#include "game/battle/BattleAnalyticsModel.h"
#include "game/battle/BattleShipCombatantsPool.h"
#include "game/battle/BattleShipPossibleOutcome.h"
#include "game/battle/adventure/AdventureCollectiblesSelectionTrigger.h"
#include "game/economy/EnergyPersistence.h"

namespace varnholt {

// One battle of the player's, from the choice of ships to its result.
class BattleModel {
 public:
  // BattleModel keeps a reference to this struct, not a copy, so both the struct and everything it
  // refers to must outlive the model.
  struct Surroundings {
    // Qualified, because inside this struct the member takes over the type's name.
    varnholt::Fight& Fight;
    BattleShipCombatantsPool& Combatants;
    const IBattleProvider& Levels;
    const BattleLevelSelectionModel& Level;
    const IBattleModeSelectionModel& Mode;
    const BattleShipConfig& Config;
    EnergyPersistence& Energy;
    StatisticsPersistence& Statistics;
    BattleAnalyticsModel& Analytics;
    const AdventureBattlePersistence& Adventure;
    AdventureCollectiblesSelectionTrigger& FindChoice;
    AfterBattleModel& AfterBattle;
    ISavegameScheduler& Saving;
  };
  BattleModel(IDisposer& life, const Surroundings& around);

  // Follows the selected level, so the number can change until the battle begins.
  std::int32_t MaxPlayerShips() const { return _around.Levels.GetMaxPlayerShipAmount(Level()); }
  // Throws std::logic_error if the energy does not suffice, so ask EnergyPersistence first.
  void StartBattle();  // costs energy
  bool HasBegun() const { return _around.Fight.HasBegun(); }
  const Observable<Unit>& BattleStarted() const { return _around.Fight.BattleStarted(); }
  const Observable<Unit>& BattleFinished() const { return _around.Fight.BattleFinished(); }

  using Amount = IReadOnlyReactiveProperty<double>;
  double PlayerFullLife() const { return _around.Fight.Player().FullLife(); }
  double EnemyFullLife() const { return _around.Fight.Enemy().FullLife(); }
  const Amount& PlayerLife() const { return _around.Fight.Player().Life(); }
  const Amount& EnemyLife() const { return _around.Fight.Enemy().Life(); }
  const Amount& PlayerDamage() const { return _around.Fight.Player().Damage(); }
  const Amount& EnemyDamage() const { return _around.Fight.Enemy().Damage(); }
  // Divides the enemy's life in the forecast, as EnemyDps divides the player's.
  const Amount& PlayerDps() const { return _around.Fight.Player().Dps(); }
  const Amount& EnemyDps() const { return _around.Fight.Enemy().Dps(); }
  const IReadOnlyReactiveProperty<BattleShipPossibleOutcome>& ShipBattlePossibleOutcome() const {
    return _possibleOutcome;
  }

 private:
  // Not fixed when the battle starts: Result reads it again at the end, so the selection has to
  // stay put during a fight.
  std::int32_t Level() const { return _around.Level.SelectedLevel().Value(); }
  BattleShipPossibleOutcome PossibleOutcome() const;
  void EndBattle();
  BattleResultDto Result() const;

  IDisposer& _life;
  const Surroundings& _around;
  // Must stay below _around: members are set up in the order they are declared, and this one's
  // initial value already reads the fight through it.
  IReadOnlyReactiveProperty<BattleShipPossibleOutcome> _possibleOutcome;
};

}  // namespace varnholt
