#include "game/hud/BottomHudController.h"

namespace varnholt {

using enum BottomHudContext;

BottomHudController::BottomHudController(IDisposer& life, BottomHudView& view, const Surroundings& around)
    : _life(life), _view(view), _around(around) {
  for (const BottomHudContext way : {Shop, AdBoost, Battles, Shipyard}) {
    _view.SetUnlocked(way, false);
    _view.Button(way).OnClickNonInteractableAsObservable().Subscribe(_life, [this, way] {
      if (!_open.contains(way)) _around.Banners.ShowBanner(_around.Terms.Get("NotOpenYet"));
    });
  }
}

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
  _around.BottomHud.ShipyardAnimationTrigger().Subscribe(_life, [this] { _view.PunchShipyardIcon(); });
}

void BottomHudController::Open(IDisposer& life, BottomHudContext context, const BottomHudWay& way) {
  _open.insert(context);
  const IReadOnlyButton& button = _view.Button(context);
  button.OnClickAsObservable().Subscribe(life, [this, context, enter = way.OnTap] {
    LeaveOtherPlaces(context);
    enter();
  });
  button.OnClickNonInteractableAsObservable().Subscribe(life, way.OnLockedTap);
  way.IsUnlocked.Subscribe(life, [this, context](bool unlocked) { _view.SetUnlocked(context, unlocked); });
  way.IsNew.Subscribe(life, [this, context](bool isNew) { _view.SetNoveltyReminder(context, isNew); });
  way.IsProminent.Subscribe(life,
                            [this, context](bool prominent) { _view.SetProminent(context, prominent); });
  way.Text.Subscribe(life, [this, context](const std::string& text) { _view.SetStatus(context, text); });
  way.Progress.Subscribe(life, [this, context](float progress) { _view.SetProgress(context, progress); });
}

// Who goes to the shop has left the shipyard, and all that was open there. What belongs to the island stays
// below.
void BottomHudController::LeaveOtherPlaces(BottomHudContext context) {
  for (PanelView* panel : _around.Panels.OpenPanelViews().FromLowest()) {
    const std::optional<BottomHudState> place = panel->Around().Bottom;
    if (!place || place->IsHidden || place->Context == Island || place->Context == context) continue;
    return _around.Panels.ClosePanel(*panel);
  }
}

}  // namespace varnholt
