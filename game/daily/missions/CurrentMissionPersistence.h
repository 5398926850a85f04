#pragma once
#include <memory>
#include <optional>

#include "base/reactive/CustomLifecycle.h"
#include "game/daily/missions/MissionPersistence.h"

namespace varnholt {

// The one mission that is on its way in a bundle, or in a slot of the day. Empty when there is none.
class CurrentMissionPersistence : public IReadOnlyReactiveProperty<std::shared_ptr<MissionPersistence>> {
 public:
  CurrentMissionPersistence(IDisposer& life, std::optional<MissionSavegame>& savegame)
      : IReadOnlyReactiveProperty(std::shared_ptr<MissionPersistence>()),
        _savegame(savegame),
        _mission(life) {
    Remember();
  }

  void Set(std::optional<MissionSavegame> mission) {
    _mission.Reset();  // whoever still holds the last mission no longer changes the savegame
    _savegame = std::move(mission);
    Remember();
  }

 private:
  void Remember() {
    core().Set(_savegame ? std::make_shared<MissionPersistence>(_mission, *_savegame) : nullptr);
  }

  std::optional<MissionSavegame>& _savegame;
  CustomLifecycle _mission;
};

}  // namespace varnholt
