#include "game/hud/BottomHudController.h"

namespace varnholt {

using enum BottomHudContext;

void BottomHudController::Initialize() {
  _around.Camera.AddRestrictArea(_view.CameraRestrictionArea());
  _around.Hud.BottomHud().Subscribe(_life, [this](const BottomHudState& state) {
    _view.SetVisible(!state.IsHidden);
    if (!state.IsHidden) _view.SetCurrentContext(state.Context);
  });
  _view.Button(Island).OnClickAsObservable().Subscribe(_life, [this] {
    if (_around.Panels.AnyPanelsOpen().Value())
      _around.Panels.CloseAllPanels();
    else
      _around.Camera.GoHome();  // from wherever the player has strayed
  });

  _view.Button(Shipyard).OnClickAsObservable().Subscribe(
      _life, [this] { _around.ShipyardPanel.OpenShipyard().OnNext(); });
  _view.Button(Shipyard).OnClickNonInteractableAsObservable().Subscribe(_life, [this] {
    if (_around.Shipyard.IsUnlocked().Value()) {
      _around.ShipyardPanel.FocusTrigger().OnNext();  // it waits on the island to be built
    } else {
      _around.Banner.ShowBanner(_around.Texts.DockUnlockCondition(ShipyardModel::UnlockDockCount));
    }
  });
  _around.Shipyard.IsBuilt().Subscribe(_life, [this](bool built) { _view.SetUnlocked(Shipyard, built); });
  _around.Animations.ShipyardAnimationTrigger().Subscribe(_life, [this] { _view.PunchShipyardIcon(); });

  Lock(Shop, 3);
  Lock(AdBoost, 3);
  Lock(Battles, 4);
}

// Their time has not come, however many docks there are.
void BottomHudController::Lock(BottomHudContext context, std::int32_t docks) {
  _view.SetUnlocked(context, false);
  _view.Button(context).OnClickNonInteractableAsObservable().Subscribe(_life, [this, docks] {
    _around.Banner.ShowBanner(_around.Docks.Count().Value() < docks ? _around.Texts.DockUnlockCondition(docks)
                                                                    : _around.Texts.Get("NotOpenYet"));
  });
}

}  // namespace varnholt
