#pragma once
#include <cmath>

#include "base/container/IInitializable.h"
#include "base/reactive/Scheduler.h"
#include "game/balance/BattleShipConfig.h"
#include "game/battle/IBattleModeSelectionModel.h"
#include "game/screen/tutorial/TutorialPersistence.h"

namespace varnholt {

// Who sees the adventure for the first time is told what it is, once the clouds over the map have gone.
class AdventureFirstTimeOpeningTutorialModel final : public IInitializable {
 public:
  AdventureFirstTimeOpeningTutorialModel(IDisposer& life, const IBattleModeSelectionModel& mode,
                                         const TutorialPersistence& tutorial, const BattleShipConfig& config,
                                         Scheduler& time)
      : _life(life), _mode(mode), _tutorial(tutorial), _config(config), _time(time) {}

  void Initialize() override {
    if (_tutorial.AdventuresOpenedAtLeastOnce().Value()) return;
    const float clouds = (_config.TransitionFadeDuration + _config.TransitionMaxDelay) * 2;  // seconds
    _mode.SelectedBattleMode()
        .Where([](BattleMode mode) { return mode == BattleMode::Adventure; })
        .First()
        .Subscribe(_life, [this, wait = std::llround(clouds * 1000)] {
          _time.After(_life, wait, [this] {
            _tutorial.AdventuresOpenedAtLeastOnce().Set(true);
            _showInfo.OnNext();
          });
        });
  }
  const Observable<Unit>& ShowInfo() const { return _showInfo; }

 private:
  IDisposer& _life;
  const IBattleModeSelectionModel& _mode;
  const TutorialPersistence& _tutorial;
  const BattleShipConfig& _config;
  Scheduler& _time;
  Subject<Unit> _showInfo;
};

}  // namespace varnholt
