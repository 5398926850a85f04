#include "game/fleet/tavern/CaptainsBuildingController.h"

#include "base/reactive/CombineLatest.h"

namespace varnholt {

void CaptainsBuildingController::Initialize() {
  const CaptainsUnlockModel& captains = _around.CaptainsUnlock;
  const IButton& open = _view.OpenCaptainsBuildingButton();
  Merge(open.OnClickAsObservable(), _view.BuildButton().OnClickAsObservable()).Subscribe(_life, [this] {
    _around.OpenPanels.OpenPanel<CaptainsPanelView>();
  });
  open.OnClickNonInteractableAsObservable().Subscribe(
      _life, [this] { _around.Banners.ShowBanner(_around.Terms.Get("CaptainsBuildingUnlockCondition")); });
  captains.IsUnlocked().Subscribe(_life, [this](bool unlocked) { _view.SetUnlocked(unlocked); });
  captains.IsBuilt().Subscribe(_life, [this](bool built) { _view.SetBuilt(built); });
  CombineUsingAnd(captains.IsUnlocked(), captains.IsBuilt().Negate()).Subscribe(_life, [this](bool show) {
    _view.ShowBuildButton(show);
  });
  if (!captains.IsBuilt().Value()) LeadToTheSite();
}

// When the first captain has come, the camera shows where the tavern is built, once nothing else is open.
void CaptainsBuildingController::LeadToTheSite() {
  const CaptainsUnlockModel& captains = _around.CaptainsUnlock;
  _around.Arrows(_view.BuildTutorialArrowPlace(),
                 CombineUsingAnd(captains.IsUnlocked(), captains.IsBuilt().Negate()), _life);
  if (captains.IsUnlocked().Value()) return;
  CombineUsingAnd(captains.IsUnlocked(), captains.IsBuilt().Negate(), _around.Panels.AnyPanelsOpen().Negate(),
                  _around.Hud.InBattles().Negate())
      .IfTrue()
      .First()
      .Subscribe(_life, [this] { _around.Camera.LookAt(_view.Building()); });
}

}  // namespace varnholt
