#include "game/hud/BottomHudController.h"

namespace varnholt {

using enum BottomHudContext;

void BottomHudController::Initialize() {
  _camera.AddRestrictArea(_view.CameraRestrictionArea());
  _model.BottomHud().Subscribe(_life, [this](const BottomHudState& state) {
    _view.SetVisible(!state.IsHidden);
    if (!state.IsHidden) _view.SetCurrentContext(state.Context);
  });
  _view.Button(Island).OnClickAsObservable().Subscribe(_life, [this] {
    if (_panels.AnyPanelsOpen().Value())
      _panels.CloseAllPanels();
    else
      _camera.GoHome();  // from wherever the player has strayed
  });

  _view.Button(Shipyard).OnClickAsObservable().Subscribe(_life,
                                                         [this] { _shipyardPanel.OpenShipyard().OnNext(); });
  _view.Button(Shipyard).OnClickNonInteractableAsObservable().Subscribe(_life, [this] {
    if (_shipyard.IsUnlocked().Value()) {
      _shipyardPanel.FocusTrigger().OnNext();  // it waits on the island to be built
    } else {
      _banners.ShowBanner(_texts.DockUnlockCondition(ShipyardModel::UnlockDockCount));
    }
  });
  _shipyard.IsBuilt().Subscribe(_life, [this](bool built) { _view.SetUnlocked(Shipyard, built); });
  _animations.ShipyardAnimationTrigger().Subscribe(_life, [this] { _view.PunchShipyardIcon(); });

  Lock(Shop, 3);
  Lock(AdBoost, 3);
  Lock(Battles, 4);
}

// Their time has not come, however many docks there are.
void BottomHudController::Lock(BottomHudContext context, std::int32_t docks) {
  _view.SetUnlocked(context, false);
  _view.Button(context).OnClickNonInteractableAsObservable().Subscribe(_life, [this, docks] {
    _banners.ShowBanner(_docks.Count().Value() < docks ? _texts.DockUnlockCondition(docks)
                                                       : _texts.Get("NotOpenYet"));
  });
}

}  // namespace varnholt
