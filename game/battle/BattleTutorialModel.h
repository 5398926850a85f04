#pragma once
#include "base/container/IInitializable.h"
#include "base/reactive/CombineLatest.h"
#include "base/reactive/Scheduler.h"
#include "game/battle/BattleUnlockModel.h"
#include "game/island/locations/ISceneLocationChanger.h"

namespace varnholt {

// Leads the player into the first battle: to the beacon, the first level, its fight button, a ship and at
// last to the guns.
class BattleTutorialModel final : public IInitializable {
 public:
  static constexpr std::int32_t TutorialLevelArrow = 1;  // the saga's level that carries an arrow
  BattleTutorialModel(IDisposer& life, const BattleUnlockModel& battleUnlock,
                      const TutorialPersistence& tutorial, const ISceneLocationChanger& places,
                      Scheduler& time)
      : _life(life), _battleUnlock(battleUnlock), _tutorial(tutorial), _places(places), _time(time) {}
  void Initialize() override;

  const Observable<Unit>& ShowRewardOverlay() const { return _showRewardOverlay; }
  // Also after a restart, as long as the player hasn't been there.
  Observable<bool> FocusTutorialArrowOnBuilding() const {
    return CombineUsingAnd(_battleUnlock.IsUnlocked(), _battleUnlock.IsBuilt().Negate()).IfTrue().First();
  }

  // Where an arrow stands
  Observable<bool> BuildingTutorialActive() const {
    return CombineUsingAnd(_battleUnlock.IsUnlocked(), BattleTutorialActive());
  }
  Observable<bool> FirstLevelArrow() const { return BattleTutorialActive(); }
  Observable<bool> EnterBattleButtonArrow() const { return BattleTutorialActive(); }
  Observable<bool> FightButtonArrow() const { return CombineUsingAnd(BattleTutorialActive(), _shipSelected); }

  Observable<bool> BattleTutorialActive() const { return _tutorial.ShipBattlesTutorialComplete().Negate(); }
  bool IsActive() const { return !_tutorial.ShipBattlesTutorialComplete().Value(); }
  void ShipSelected(bool isSelected) { _shipSelected.Set(isSelected); }
  void SetBattleTutorialComplete() { _tutorial.ShipBattlesTutorialComplete().Set(true); }

 private:
  IDisposer& _life;
  const BattleUnlockModel& _battleUnlock;
  const TutorialPersistence& _tutorial;
  const ISceneLocationChanger& _places;
  Scheduler& _time;
  Subject<Unit> _showRewardOverlay;
  ReactiveProperty<bool> _shipSelected;
};

}  // namespace varnholt
