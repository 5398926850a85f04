#pragma once
#include "base/reactive/ReactiveExtensions.h"
#include "game/daily/missions/MissionRequirementSavegame.h"

namespace varnholt {

// How far a goal is, as the savegame remembers it.
class MissionRequirementPersistence {
 public:
  MissionRequirementPersistence(IDisposer& life, MissionRequirementSavegame& savegame)
      : _id(savegame.Id),
        _progress(Remembered(life, savegame.Progress)),
        _customObj(Remembered(life, savegame.CustomObj)) {}

  std::int32_t Id() const { return _id; }
  const IReadOnlyReactiveProperty<double>& Progress() const { return _progress; }
  void SetProgress(double progress) { _progress.Set(progress); }
  // What some goals remember besides: the day on which they last counted, or how far they did.
  const std::optional<std::int64_t>& CustomObj() const { return _customObj.Value(); }
  void SetCustomObject(std::int64_t value) { _customObj.Set(value); }

 private:
  const std::int32_t _id;
  ReactiveProperty<double> _progress;
  ReactiveProperty<std::optional<std::int64_t>> _customObj;
};

}  // namespace varnholt
