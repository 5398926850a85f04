/*
 * Declares the controller that ties the shipyard building to its model, the tutorial, the camera
 * and the sounds. The constructor just stores references, so what they point to must outlive it,
 * and nothing happens before Initialize. From then on it works through subscriptions, with Build
 * and ShowArrows as its private steps.
 */
#pragma once
#include "base/container/IInitializable.h"
#include "engine/audio/AudioPlayer.h"
#include "game/camera/GameCameraModel.h"
#include "game/messages/TextBannerService.h"
#include "game/ships/ShipSpritesConfig.h"
#include "game/shipyard/ShipyardBuildingView.h"
#include "game/shipyard/ShipyardModel.h"
#include "game/shipyard/ShipyardPanelTrigger.h"
#include "game/shipyard/ShipyardTutorialModel.h"
#include "game/texts/LocalizationKeys.h"
#include "game/tutorial/TutorialArrowController.h"

namespace varnholt {

// Has the shipyard built, opens it, and sends new players there.
class ShipyardBuildingController final : public IInitializable {
 public:
  ShipyardBuildingController(IDisposer& life, ShipyardBuildingView& view, const ShipyardPanelTrigger& trigger,
                             const ShipyardModel& shipyard, const ShipyardTutorialModel& guide,
                             const TutorialPersistence& tutorial,
                             const TutorialArrowController::Factory& arrows, TextBannerService& banner,
                             GameCameraModel& camera, const ShipSpritesConfig& sprites,
                             const LocalizationKeys& texts, Tweens& tweens, AudioPlayer& audio)
      : _life(life),
        _view(view),
        _trigger(trigger),
        _shipyard(shipyard),
        _guide(guide),
        _tutorial(tutorial),
        _arrows(arrows),
        _banner(banner),
        _camera(camera),
        _sprites(sprites),
        _texts(texts),
        _tweens(tweens),
        _audio(audio) {}
  // Call it once: a second call would double the subscriptions, so that one tap opens or builds
  // twice.
  void Initialize() override;

 private:
  void Build();
  void ShowArrows();

  // Subscriptions, arrows and the punch of the building are tied to this life.
  IDisposer& _life;
  ShipyardBuildingView& _view;
  // Used both ways: a tap sends the wish to open the shipyard out, and requests to look at the
  // building come in.
  const ShipyardPanelTrigger& _trigger;
  const ShipyardModel& _shipyard;
  const ShipyardTutorialModel& _guide;
  // Records which steps are done, and Build writes to it; _guide says when an arrow is due.
  const TutorialPersistence& _tutorial;
  const TutorialArrowController::Factory& _arrows;
  TextBannerService& _banner;
  GameCameraModel& _camera;
  const ShipSpritesConfig& _sprites;
  const LocalizationKeys& _texts;
  Tweens& _tweens;
  AudioPlayer& _audio;
};

}  // namespace varnholt
