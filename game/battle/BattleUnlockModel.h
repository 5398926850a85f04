#pragma once
#include "game/fleet/docks/DocksPoolPersistence.h"
#include "game/screen/tutorial/TutorialPersistence.h"

namespace varnholt {

// Raiders show up when the fourth dock stands.
class BattleUnlockModel {
 public:
  static constexpr std::int32_t UnlocksWithDockAmount = 4;
  BattleUnlockModel(IDisposer& life, const DocksPoolPersistence& ownDocks,
                    const TutorialPersistence& tutorial)
      : _isUnlocked(ToProperty(
            ownDocks.DocksCount().Select([](std::int32_t count) { return count >= UnlocksWithDockAmount; }),
            life)),
        _tutorial(tutorial) {}

  const IReadOnlyReactiveProperty<bool>& IsUnlocked() const { return _isUnlocked; }
  // The player has seen the battles' map: until then only the beacon leads there.
  const IReadOnlyReactiveProperty<bool>& IsBuilt() const { return _tutorial.ShipBattlesOpenedAtLeastOnce(); }

 private:
  const IReadOnlyReactiveProperty<bool> _isUnlocked;
  const TutorialPersistence& _tutorial;
};

}  // namespace varnholt
