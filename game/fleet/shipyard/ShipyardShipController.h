/*
 * Declares the controller of a single ship card, made through its Factory with the view and model
 * of that card, while lifetime and Surroundings are the same kind of thing for every card. It
 * keeps no state of its own: what the card shows comes from the model and the tables, and what it
 * changes goes to the model or the shared services.
 */
#pragma once
#include "engine/audio/AudioPlayer.h"
#include "game/fleet/ships/ShipEffectTrigger.h"
#include "game/fleet/ships/ShipSpritesConfig.h"
#include "game/fleet/shipyard/ShipPartExchangeSelectionModel.h"
#include "game/fleet/shipyard/ShipPartExchangeUnlockModel.h"
#include "game/fleet/shipyard/ShipyardModel.h"
#include "game/fleet/shipyard/ShipyardShipItemView.h"
#include "game/fleet/shipyard/ShipyardShipModel.h"
#include "game/fleet/shipyard/ShipyardTexts.h"
#include "game/fleet/shipyard/ShipyardTutorialModel.h"
#include "game/island/IslandView.h"
#include "game/island/camera/GameCameraModel.h"
#include "game/screen/messages/ConfirmationService.h"
#include "game/screen/messages/TextBannerService.h"
#include "game/screen/panels/PanelManagementService.h"
#include "game/screen/tutorial/TutorialArrowController.h"
#include "game/shop/IShopTrigger.h"
#include "game/shop/IShopUnlockModel.h"

namespace varnholt {

// One card of the shipyard: here a ship is built, and her parts are exchanged.
class ShipyardShipController {
 public:
  using Factory =
      varnholt::Factory<ShipyardShipController(ShipyardShipItemView& view, ShipyardShipModel& model)>;
  // What a card needs besides its own view and model. The members without const are those a card
  // acts on, such as the shipyard's filter or the camera.
  struct Surroundings {
    const ShipsData& ShipTable;
    const SagaBattlesData& SagaTable;
    const ShipSpritesConfig& ShipSprites;
    const DocksPoolPersistence& OwnDocks;
    const IslandView& Island;
    ShipyardModel& Shipyard;
    const ShipyardTutorialModel& ShipyardGuide;
    ShipPartExchangeSelectionModel& Exchange;
    const ShipPartExchangeUnlockModel& ExchangeUnlock;
    PanelManagementService& Panels;
    ConfirmationService& Confirmations;
    TextBannerService& Banners;
    const IShopTrigger& Shop;
    const IShopUnlockModel& ShopUnlock;
    GameCameraModel& Camera;
    ShipEffectTrigger& Effects;
    const TutorialArrowController::Factory& Arrows;
    const ShipyardTexts& Texts;
    AudioPlayer& Audio;
    Scheduler& Time;
  };
  // Subscribes at once, so view and model must be ready when they are passed in.
  ShipyardShipController(ShipyardShipItemView& view, ShipyardShipModel& model, IDisposer& life,
                         const Surroundings& around);

 private:
  // Rewrites each text that depends on the language, the unlock requirement included; the parts
  // have their own update.
  void ShowValues();
  void ShowParts(std::int32_t parts);
  std::string Requirement() const;
  // Buy decides whether to ask, Build carries it out; Build itself doesn't ask again.
  void Buy();
  void Build();
  void ShowWhatIsMissing();
  void ShowWhyNotExchanged();

  // View, model and Surroundings are referenced from the subscriptions too, so they must stay
  // alive until _life ends.
  ShipyardShipItemView& _view;
  ShipyardShipModel& _model;
  IDisposer& _life;
  const Surroundings& _around;
};

}  // namespace varnholt
