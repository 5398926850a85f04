#pragma once
#include "base/app/IDispatcher.h"
#include "base/container/IInitializable.h"
#include "base/reactive/CustomLifecycle.h"
#include "engine/audio/AudioPlayer.h"
#include "game/economy/CashGainView.h"
#include "game/economy/boosts/BoostPool.h"
#include "game/fleet/ships/SelectedShipHighlightTrigger.h"
#include "game/fleet/ships/ShipAnimationModel.h"
#include "game/fleet/ships/ShipEffectTrigger.h"
#include "game/fleet/ships/ShipSpritesConfig.h"
#include "game/fleet/ships/ShipTutorialModel.h"
#include "game/fleet/ships/ShipView.h"
#include "game/screen/tutorial/TutorialFingerController.h"

namespace varnholt {

// Shows one ship of the player's: at her pier, where a tap sends her out, and on her way, until she brings
// home what she earned. In the inventory nothing is seen of her.
class ShipController final : public IInitializable {
 public:
  struct Surroundings {
    IViewPool<ShipView>& Views;
    IViewPool<CashGainView>& Gains;
    const ShipSpritesConfig& ShipSprites;
    const SelectedShipHighlightTrigger& Highlight;
    const ShipEffectTrigger& Effects;
    const TutorialFingerController::Factory& Fingers;
    const BoostPool& Boosts;
    Tweens& Tweening;
    AudioPlayer& Audio;
    Scheduler& Time;
    const IDispatcher& Dispatcher;
  };
  ShipController(IDisposer& life, ShipModel& ship, const ShipPositionProvider& positions,
                 ShipAnimationModel& animation, const ShipTutorialModel& shipGuide,
                 const Surroundings& around);
  void Initialize() override;

 private:
  void Show(ShipLocation location);
  void Spawn();
  void Despawn();
  void Dock();
  void Point();
  void Sail();
  void ShowGain();

  IDisposer& _life;
  ShipModel& _ship;
  const ShipPositionProvider& _positions;
  ShipAnimationModel& _animation;
  const ShipTutorialModel& _shipGuide;
  const Surroundings& _around;
  CustomLifecycle _spawned;  // while she can be seen
  CustomLifecycle _stay;     // in one place, or on one trip
  ShipView* _view = nullptr;
};

}  // namespace varnholt
