#pragma once
#include "base/container/IInitializable.h"
#include "base/container/Lazy.h"
#include "game/battles/BattleView.h"
#include "game/locations/ISceneLocationChanger.h"

namespace varnholt {

// The waters lie where the island was, and can be seen while the player is there.
class BattleGroundsController final : public IInitializable {
 public:
  BattleGroundsController(IDisposer& life, const Lazy<BattleView>& view, const ISceneLocationChanger& places)
      : _life(life), _view(view), _places(places) {}
  void Initialize() override {
    _places.Current().Subscribe(_life, [this](SceneLocation place) {
      const bool isHere = place == SceneLocation::BattleGrounds;
      if (isHere || _view.IfMade()) _view->SetVisible(isHere);
    });
  }

 private:
  IDisposer& _life;
  const Lazy<BattleView> _view;
  const ISceneLocationChanger& _places;
};

}  // namespace varnholt
