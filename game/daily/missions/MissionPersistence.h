/*
 * Turns a mission's saved record into properties that can be watched: the claimed flag here, and
 * the progress of each requirement in the two lists.
 */
#pragma once
#include <list>

#include "game/daily/missions/MissionRequirementPersistence.h"
#include "game/daily/missions/MissionSavegame.h"

namespace varnholt {

// A mission on its way, as the savegame remembers it.
class MissionPersistence {
 public:
  using Requirements = std::list<MissionRequirementPersistence>;
  MissionPersistence(IDisposer& life, MissionSavegame& savegame)
      : _id(savegame.Id),
        _claimed(Remembered(life, savegame.Claimed)),
        _completion(AllOf(life, savegame.MissionCompletionRequirementSavegames)),
        _unlock(AllOf(life, savegame.MissionUnlockRequirementSavegames)) {}

  std::int32_t Id() const { return _id; }
  Requirements& MissionCompletionRequirementPersistences() { return _completion; }
  Requirements& MissionUnlockRequirementPersistences() { return _unlock; }
  const IReadOnlyReactiveProperty<bool>& Claimed() const { return _claimed; }
  void SetClaimed() { _claimed.Set(true); }

  static Requirements AllOf(IDisposer& life, std::vector<MissionRequirementSavegame>& savegames) {
    // A list keeps its elements in place, even when it is moved into the member, so references to
    // them stay good.
    Requirements all;
    // The loop variable has to be a reference: each element is built on the record in the
    // savegame, not on a copy that ends with the loop.
    for (MissionRequirementSavegame& savegame : savegames) all.emplace_back(life, savegame);
    return all;
  }

 private:
  const std::int32_t _id;
  ReactiveProperty<bool> _claimed;
  Requirements _completion, _unlock;
};

}  // namespace varnholt
