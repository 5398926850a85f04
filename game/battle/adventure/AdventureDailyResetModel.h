#pragma once
#include "base/container/IInitializable.h"
#include "base/time/Midnight.h"
#include "game/battle/IShipBattlesLauncher.h"
#include "game/battle/adventure/AdventureBattlePersistence.h"
#include "game/battle/saga/SagaBattlesPersistence.h"
#include "game/island/locations/ISceneLocationChanger.h"

namespace varnholt {

// Each day brings a new adventure. Nobody is thrown out of the old one: it ends when the player comes back to
// the map.
class AdventureDailyResetModel final : public IInitializable {
 public:
  struct Surroundings {
    AdventureBattlePersistence& Adventure;
    const SagaBattlesPersistence& Saga;
    const ISceneLocationChanger& Places;
    const IShipBattlesLauncher& Launcher;
    const WallClock& Clock;
  };
  AdventureDailyResetModel(IDisposer& life, const Surroundings& around)
      : _around(around), _waiting(life), _midnight(around.Clock, life) {}
  void Initialize() override { BeginDay(); }

  const IReadOnlyReactiveProperty<std::int64_t>& SecondsUntilReset() const { return _midnight.SecondsLeft(); }
  void ScheduleReset();  // as soon as the map is open
  const Observable<Unit>& OnReset() const { return _onReset; }

 private:
  void BeginDay();
  void Reset();

  const Surroundings& _around;
  CustomLifecycle _waiting;
  Midnight _midnight;
  Subject<Unit> _onReset;
};

}  // namespace varnholt
