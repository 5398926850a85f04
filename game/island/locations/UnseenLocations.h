#pragma once
#include "base/container/Serves.h"
#include "game/island/locations/ISceneLocationChanger.h"

namespace varnholt {

// Where the player is in a game that nobody looks at: there at once.
class UnseenLocations final : public ISceneLocationChanger {
 public:
  using Interfaces = Serves<ISceneLocationChanger>;
  void SwitchTo(SceneLocation location) override {
    _current.SetForced(location == SceneLocation::OpenPreBattle ? SceneLocation::PreBattle : location);
  }
  const IReadOnlyReactiveProperty<SceneLocation>& Current() const override { return _current; }

 private:
  ReactiveProperty<SceneLocation> _current;
};

}  // namespace varnholt
