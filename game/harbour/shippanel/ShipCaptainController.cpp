/*
 * Ties the captain's row of the panel to one ship: its visibility, the portrait, the button's
 * label and its clicks. Whatever alters the ship through her captain is passed on to onChange.
 */
#include "game/harbour/shippanel/ShipCaptainController.h"

#include "game/screen/texts/UpdateOnCurrentLanguage.h"

namespace varnholt {

void ShipCaptainController::Show(IDisposer& shown, const ShipModel& ship, ShipPanelView& view,
                                 std::function<void()> onChange) {
  const std::string& id = ship.Id();
  _around.CaptainsUnlock.IsUnlocked().Subscribe(shown,
                                                [&view](bool unlocked) { view.SetCaptainVisible(unlocked); });
  const auto changes = _around.Assignments.ObserveShipCaptainChanges(id);
  changes.Subscribe(shown, onChange);
  // StartWith adds a first signal, so portrait and label are filled without waiting for a change.
  // onChange above hears real changes only.
  UpdateOnCurrentLanguage(changes.StartWith({}), _around.Texts).Subscribe(shown, [this, id, &view] {
    const auto captain = _around.Assignments.GetAssignedCaptain(id);
    _portrait.SelectCaptain(captain);
    view.SetChangeCaptainText(_around.Texts.Get(captain ? "ChangeCaptain" : "AssignCaptain"));
  });
  // A new star or level of her captain makes the ship better, too.
  for (const auto& [number, captain] : _around.Captains.CaptainModels())
    captain->AbilityValue().Skip(1).Subscribe(shown, [captain = captain.get(), id, onChange] {
      // Each captain is watched and his ship is checked only now, so one assigned after Show
      // counts as well.
      if (captain->AssignedShip().Value() == id) onChange();
    });

  IButton& change = view.Button("ChangeCaptainButton");
  // Without a hired captain the button is not interactable, and a click brings the banner instead.
  _around.Captains.HiredCaptainModels().ObserveCountChanged(true).Subscribe(
      shown, [&change](std::int32_t hired) { change.SetInteractable(hired > 0); });
  change.OnClickAsObservable().Subscribe(shown, [this, id] { _around.Helm.SetShip(id); });
  change.OnClickNonInteractableAsObservable().Subscribe(
      shown, [this] { _around.Banners.ShowBanner(_around.Texts.Get("NoCaptainsAvailable")); });
}

}  // namespace varnholt
