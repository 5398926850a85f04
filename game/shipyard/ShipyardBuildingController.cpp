/*
 * Connects the shipyard building with its model: taps go out as triggers, banners or the act of
 * building, and the model's state comes back as what the view shows. Initialize sets up the
 * subscriptions, which last as long as _life. The tutorial arrows are added at the end, for steps
 * not yet done.
 */
#include "game/shipyard/ShipyardBuildingController.h"

#include "base/reactive/CombineLatest.h"

namespace varnholt {

void ShipyardBuildingController::Initialize() {
  const IButton& open = _view.OpenButton();
  open.OnClickAsObservable().Subscribe(_life, [this] { _trigger.OpenShipyard().OnNext(); });
  open.OnClickNonInteractableAsObservable().Subscribe(_life, [this] {
    // A tap on the disabled button gets an answer while the shipyard is locked; if it is unlocked,
    // nothing is shown.
    if (!_shipyard.IsUnlocked().Value())
      _banner.ShowBanner(_texts.DockUnlockCondition(ShipyardModel::UnlockDockCount));
  });
  _view.BuildButton().OnClickAsObservable().Subscribe(_life, [this] { Build(); });
  _trigger.FocusTrigger().Subscribe(_life, [this] { _camera.LookAt(_view.Building()); });

  _shipyard.BestShipReadyToBuy().Subscribe(_life, [this](const std::optional<std::int32_t>& ship) {
    _view.SetShip(ship ? &_sprites.GetShipVisual(*ship) : nullptr);
  });
  _shipyard.IsUnlocked().Subscribe(_life, [this](bool unlocked) { _view.SetLocked(!unlocked); });
  _shipyard.IsBuilt().Subscribe(_life, [this](bool built) { _view.SetBuilt(built); });
  // The button is there between unlocking and building, and goes once either condition fails.
  CombineUsingAnd(_shipyard.IsUnlocked(), _shipyard.IsBuilt().Negate()).Subscribe(_life, [this](bool show) {
    _view.ShowBuildButton(show);
  });
  ShowArrows();
}

void ShipyardBuildingController::Build() {
  _tutorial.ShipyardBuilt().Set(true);
  _view.PlayBuildEffect();
  _audio.PlaySfx("upgrade");
  _tweens.Play(_life)->Append(0.5f, PunchScale(_view.Building(), {0.1f, 0.16f}, 3));
}

void ShipyardBuildingController::ShowArrows() {
  const auto lead = [this](Node& place, const Observable<bool>& should) {
    _arrows(place, should, _life);
    // First lets the camera move a single time, even if the arrow comes and goes later.
    should.IfTrue().First().Subscribe(_life, [this] { _camera.LookAt(_view.Building()); });
  };
  // The saved flags are read once, at the start: a player who has done a step gets neither its
  // arrow nor its camera move.
  if (!_tutorial.ShipyardBuilt().Value())
    lead(_view.BuildTutorialArrowPlace(), _guide.ShouldShowTutorialArrowOnBuildButton());
  if (!_tutorial.FirstShipBought().Value())
    lead(_view.TutorialArrowPlace(), _guide.ShouldShowTutorialArrowOnBuilding());
}

}  // namespace varnholt
