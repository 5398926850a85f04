#pragma once
#include "base/reactive/ReactiveExtensions.h"
#include "game/island/IslandSavegame.h"

namespace varnholt {

// How many parts of the island the player has freed of fog.
class IslandPersistence {
 public:
  IslandPersistence(IDisposer& life, IslandSavegame& savegame)
      : _sections(Remembered(life, savegame.MaxUnlockedSection)) {}
  const IReadOnlyReactiveProperty<std::int32_t>& MaxSectionUnlocked() const { return _sections; }
  void UnlockNextSection() { _sections.Set(_sections.Value() + 1); }

 private:
  const ReactiveProperty<std::int32_t> _sections;
};

}  // namespace varnholt
