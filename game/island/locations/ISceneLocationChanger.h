#pragma once
#include "base/reactive/ReactiveProperty.h"
#include "game/island/locations/SceneLocation.h"

namespace varnholt {

// Takes the player to another place while the screen is covered for a moment.
class ISceneLocationChanger {
 public:
  virtual ~ISceneLocationChanger() = default;
  virtual void SwitchTo(SceneLocation location) = 0;  // throws when there is no such place
  // MainIsland, PreBattle or BattleGrounds. Told as soon as nothing else can be seen, after all panels were
  // closed: now a place shows what belongs to it, and the one that was left hides.
  virtual const IReadOnlyReactiveProperty<SceneLocation>& Current() const = 0;
};

}  // namespace varnholt
