/*
 * Declares the controller of the panel for exchanging ship parts. It keeps references to the
 * models and services it is given, so they must outlive it. What is exchanged is not stored here:
 * the small getters below work it out from the selection model and the stocks whenever they are
 * asked.
 */
#pragma once
#include "engine/tween/Tweens.h"
#include "game/messages/TextBannerService.h"
#include "game/panels/PanelController.h"
#include "game/ships/ShipSpritesConfig.h"
#include "game/shipyard/ShipPartExchangePanelView.h"
#include "game/shipyard/ShipPartExchangeSelectionModel.h"
#include "game/shipyard/ShipPartExchangeUnlockModel.h"
#include "game/texts/LocalizationKeys.h"

namespace varnholt {

// Opens with the ship whose parts the player wants to give.
class ShipPartExchangePanelController final : public PanelController<ShipPartExchangePanelView> {
 public:
  ShipPartExchangePanelController(IDisposer& life, const Lazy<ShipPartExchangePanelView>& view,
                                  const PanelFramework& framework, ShipPartExchangeSelectionModel& selection,
                                  const ShipPartExchangeData& data, const ShipPartExchangeUnlockModel& unlock,
                                  ShipPartsPersistence& parts, const ShipsData& ships,
                                  const ShipSpritesConfig& sprites, TextBannerService& banner,
                                  const LocalizationKeys& texts, Tweens& tweens);
  // Leaves the lazy view alone until a ship with a target is selected.
  void Initialize() override;

 private:
  // Meant to run once: a second run would subscribe again, and one tap would then exchange twice.
  void InitializeView() override;
  void ShowShips();
  void ShowAmount();
  void AnimateExchange();
  void ShowOwned(std::int32_t parts);
  void ShowProgress(float parts);

  std::int32_t Source() const { return _selection.SelectedShip().Value(); }
  // Throws std::bad_optional_access when there is no target, so check for one before calling this
  // or Needed.
  std::int32_t Target() const { return _selection.TargetShip().Value().value(); }
  // The target's buy cost is what the progress bar counts as full.
  std::int32_t Needed() const { return _ships.GetBuyCost(Target()); }
  std::int32_t Parts(std::int32_t shipType) const { return _parts.GetShipParts(shipType).Value(); }

  ShipPartExchangeSelectionModel& _selection;
  const ShipPartExchangeData& _data;
  const ShipPartExchangeUnlockModel& _unlock;
  ShipPartsPersistence& _parts;
  const ShipsData& _ships;
  const ShipSpritesConfig& _sprites;
  TextBannerService& _banner;
  const LocalizationKeys& _texts;
  Tweens& _tweens;
  // Holds one animation at a time; setting another, or nothing, ends the one before.
  SerialDisposable _animation;
};

}  // namespace varnholt
