/*
 * Declares the controller of the exchange panel and the bundle of models, tables and services it
 * works with. Initialize listens for a selection, and InitializeView ties the view to the models.
 * The small accessors read the selection afresh on each call, so no copy of it can grow stale when
 * another ship is chosen.
 */
#pragma once
#include "engine/tween/Tweens.h"
#include "game/fleet/ships/ShipSpritesConfig.h"
#include "game/fleet/shipyard/ShipPartExchangePanelView.h"
#include "game/fleet/shipyard/ShipPartExchangeSelectionModel.h"
#include "game/fleet/shipyard/ShipPartExchangeUnlockModel.h"
#include "game/fleet/shipyard/ShipyardTexts.h"
#include "game/screen/messages/TextBannerService.h"
#include "game/screen/panels/PanelController.h"

namespace varnholt {

// Opens with the ship whose parts the player wants to give.
class ShipPartExchangePanelController final : public PanelController<ShipPartExchangePanelView> {
 public:
  struct Surroundings {
    ShipPartExchangeSelectionModel& Exchange;
    const ShipPartExchangeData& ExchangeTable;
    const ShipPartExchangeUnlockModel& ExchangeUnlock;
    ShipPartsPersistence& Parts;
    const ShipsData& ShipTable;
    const ShipSpritesConfig& ShipSprites;
    TextBannerService& Banners;
    const ShipyardTexts& Texts;
    Tweens& Tweening;
  };
  ShipPartExchangePanelController(IDisposer& life, const Lazy<ShipPartExchangePanelView>& view,
                                  const PanelFramework& framework, const Surroundings& around)
      : PanelController(life, view, framework, PanelOpenStrategy::OpenOnTop), _around(around) {}
  void Initialize() override;

 private:
  void InitializeView() override;
  void ShowShips();
  void ShowAmount();
  void AnimateExchange();
  void ShowOwned(std::int32_t parts);
  void ShowProgress(float parts);

  std::int32_t Source() const { return _around.Exchange.SelectedShip().Value(); }
  // Throws std::bad_optional_access when the selected ship has no target, so check TargetShip()
  // first; Needed() depends on it too.
  std::int32_t Target() const { return _around.Exchange.TargetShip().Value().value(); }
  // The target's price in parts, which is the full length of both bars.
  std::int32_t Needed() const { return _around.ShipTable.GetBuyCost(Target()); }
  std::int32_t Parts(std::int32_t shipType) const { return _around.Parts.GetShipParts(shipType).Value(); }

  // Refers to the caller's bundle, which must outlive this controller.
  const Surroundings& _around;
  // Setting a new tween ends the one before, so two counts don't write to the same bar.
  SerialDisposable _animation;
};

}  // namespace varnholt
