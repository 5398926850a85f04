#pragma once
#include "game/battle/saga/SagaBattlesPersistence.h"

namespace varnholt {

// Adventures are for those who have won some battles.
class AdventureUnlockModel {
 public:
  static constexpr std::int32_t kUnlockSagaBattle = 15;
  AdventureUnlockModel(IDisposer& life, const SagaBattlesPersistence& saga)
      : _isUnlocked(ToProperty(
            saga.CurrentLevel().Select([](std::int32_t level) { return level > kUnlockSagaBattle; }), life)) {
  }
  const IReadOnlyReactiveProperty<bool>& IsUnlocked() const { return _isUnlocked; }

 private:
  IReadOnlyReactiveProperty<bool> _isUnlocked;
};

}  // namespace varnholt
