#pragma once
#include "game/screen/tutorial/TutorialPersistence.h"

namespace varnholt {

// Missions begin once the player has learned to fight.
class MissionsUnlockModel {
 public:
  explicit MissionsUnlockModel(const TutorialPersistence& tutorial)
      : _unlocked(tutorial.ShipBattlesTutorialComplete()) {}
  const IReadOnlyReactiveProperty<bool>& BundleMissionsUnlocked() const { return _unlocked; }
  const IReadOnlyReactiveProperty<bool>& DailyMissionsUnlocked() const { return _unlocked; }

 private:
  const IReadOnlyReactiveProperty<bool>& _unlocked;
};

}  // namespace varnholt
