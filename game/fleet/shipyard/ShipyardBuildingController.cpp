/*
 * Ties the shipyard on the island to its models. The building is locked, waiting to be built, or
 * built, and its look follows the model's properties. Taps open the shipyard, build it or tell
 * what unlocks it. Build sets the tutorial's flag and plays the effects, but leaves the view's
 * built state to the subscription on IsBuilt.
 */
#include "game/fleet/shipyard/ShipyardBuildingController.h"

#include "base/reactive/CombineLatest.h"

namespace varnholt {

void ShipyardBuildingController::Initialize() {
  const IButton& open = _view.OpenButton();
  open.OnClickAsObservable().Subscribe(_life, [this] { _around.ShipyardPanel.OpenShipyard().OnNext(); });
  open.OnClickNonInteractableAsObservable().Subscribe(_life, [this] {
    // Once the shipyard is unlocked the banner would name a condition already met, so such a tap
    // gets no answer here.
    if (!_around.Shipyard.IsUnlocked().Value()) SayWhatUnlocks();
  });
  _view.BuildButton().OnClickAsObservable().Subscribe(_life, [this] { Build(); });
  _around.ShipyardPanel.FocusTrigger().Subscribe(_life, [this] { _around.Camera.LookAt(_view.Building()); });

  // With no ship ready to buy, the view is given a null pointer.
  _around.Shipyard.BestShipReadyToBuy().Subscribe(_life, [this](const std::optional<std::int32_t>& ship) {
    _view.SetShip(ship ? &_around.ShipSprites.GetShipVisual(*ship) : nullptr);
  });
  _around.Shipyard.IsUnlocked().Subscribe(_life, [this](bool unlocked) { _view.SetLocked(!unlocked); });
  _around.Shipyard.IsBuilt().Subscribe(_life, [this](bool built) { _view.SetBuilt(built); });
  // True only in the state between: unlocked but not yet built.
  CombineUsingAnd(_around.Shipyard.IsUnlocked(), _around.Shipyard.IsBuilt().Negate())
      .Subscribe(_life, [this](bool show) { _view.ShowBuildButton(show); });
  ShowArrows();
  OpenTheWay();
}

void ShipyardBuildingController::OpenTheWay() {
  // This entry counts as unlocked only when the shipyard is built, so a locked tap has two cases:
  // the shipyard is still locked and the banner says why, or it waits to be built and the camera
  // is led there.
  _around.Ways.Open(_life, BottomHudContext::Shipyard,
                    {.IsUnlocked = _around.Shipyard.IsBuilt(),
                     .OnTap = [this] { _around.ShipyardPanel.OpenShipyard().OnNext(); },
                     .OnLockedTap =
                         [this] {
                           if (!_around.Shipyard.IsUnlocked().Value()) return SayWhatUnlocks();
                           _around.Panels.CloseAllPanels();  // it waits on the island to be built
                           _around.ShipyardPanel.FocusTrigger().OnNext();
                         }});
}

void ShipyardBuildingController::SayWhatUnlocks() {
  _around.Banners.ShowBanner(_around.Texts.DockUnlockCondition(ShipyardModel::UnlockDockCount));
}

void ShipyardBuildingController::Build() {
  _around.Tutorial.ShipyardBuilt().Set(true);
  _view.PlayBuildEffect();
  _around.Audio.PlaySfx("upgrade");
  _around.Tweening.Play(_life)->Append(0.5f, PunchScale(_view.Building(), {0.1f, 0.16f}, 3));
}

void ShipyardBuildingController::ShowArrows() {
  // The arrow follows `should` each time it changes, but First lets the camera move just once, so
  // the player's view isn't pulled back later.
  const auto lead = [this](Node& place, const Observable<bool>& should) {
    _around.Arrows(place, should, _life);
    should.IfTrue().First().Subscribe(_life, [this] { _around.Camera.LookAt(_view.Building()); });
  };
  // Read once at the start: a step that is already done gets neither arrow nor camera move.
  if (!_around.Tutorial.ShipyardBuilt().Value())
    lead(_view.BuildTutorialArrowPlace(), _around.ShipyardGuide.ShouldShowTutorialArrowOnBuildButton());
  if (!_around.Tutorial.FirstShipBought().Value())
    lead(_view.TutorialArrowPlace(), _around.ShipyardGuide.ShouldShowTutorialArrowOnBuilding());
}

}  // namespace varnholt
