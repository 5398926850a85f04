#pragma once
#include "base/reactive/Scheduler.h"
#include "game/battle/combat/BattleFleet.h"
#include "game/fleet/captains/CaptainsData.h"

namespace varnholt {

// Two fleets that fire at each other until one of them has sunk. There is no luck in it: the same ships,
// chosen in the same order for the same places, with the same captains acting at the same moments, always end
// the same way, whatever the frame rate. It knows neither a player nor a screen, so it can also be fought in
// no time:
//   Fight fight(life, time, captains);
//   fight.Add({.ShipType = 1, .ShipLevel = 1, .Slot = 1}, ships);
//   …
//   for (fight.Start(); !fight.IsOver();) time.RunFrame(0.1);
class Fight {
 public:
  Fight(IDisposer& life, Scheduler& time, const CaptainsData& captainTable)
      : _life(life), _time(time), _captainTable(captainTable) {}

  CombatantModel& Add(const CombatantDto& ship, const IBattleShipStatsProvider& stats);
  void Remove(const CombatantModel& ship);  // before the fight

  const BattleFleet& Player() const { return _player; }
  const BattleFleet& Enemy() const { return _enemy; }
  const BattleFleet& AlliesOf(const CombatantModel& ship) const { return ship.IsEnemy() ? _enemy : _player; }
  const BattleFleet& OpponentsOf(const CombatantModel& ship) const {
    return ship.IsEnemy() ? _player : _enemy;
  }

  void Start();  // the first shots fall a frame later
  const Observable<Unit>& BattleStarted() const { return _battleStarted; }
  const Observable<Unit>& BattleFinished() const { return _battleFinished; }
  bool HasBegun() const { return _hasBegun; }
  bool IsOver() const { return _isOver; }

  IDisposer& Life() { return _life; }
  Scheduler& Time() { return _time; }
  const CaptainsData& Captains() const { return _captainTable; }

 private:
  void Finish();

  IDisposer& _life;
  Scheduler& _time;
  const CaptainsData& _captainTable;
  BattleFleet _player, _enemy;
  Subject<Unit> _battleStarted, _battleFinished;
  bool _hasBegun = false, _isOver = false;
};

}  // namespace varnholt
