#pragma once
#include "base/container/IInitializable.h"
#include "base/container/Lazy.h"
#include "game/battle/battlegrounds/BattleUiView.h"
#include "game/battle/battlegrounds/BattleView.h"
#include "game/island/locations/ISceneLocationChanger.h"

namespace varnholt {

// Shows the waters, and the buttons over them, while the player is there.
class BattleGroundsController final : public IInitializable {
 public:
  BattleGroundsController(IDisposer& life, const Lazy<BattleView>& waters, const Lazy<BattleUiView>& buttons,
                          const ISceneLocationChanger& places)
      : _life(life), _waters(waters), _buttons(buttons), _places(places) {}
  void Initialize() override {
    _places.Current().Subscribe(_life, [this](SceneLocation place) {
      const bool isHere = place == SceneLocation::BattleGrounds;
      if (!isHere && !_waters.IfMade()) return;
      _waters->SetVisible(isHere);
      _buttons->SetVisible(isHere);
      if (isHere) _buttons->ResetView();
    });
  }

 private:
  IDisposer& _life;
  const Lazy<BattleView> _waters;
  const Lazy<BattleUiView> _buttons;
  const ISceneLocationChanger& _places;
};

}  // namespace varnholt
