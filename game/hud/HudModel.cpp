#include "game/hud/HudModel.h"

namespace varnholt {

using enum HudStateItem;

HudModel::HudModel(IDisposer& life, const PanelManagementService& panels, const IShopUnlockModel& shopUnlock)
    : _panels(panels), _shopUnlock(shopUnlock) {
  const auto& open = panels.OpenPanelViews();
  MergeAsUnit(open.ObserveAdd(), open.ObserveRemove(), _inBattles, _onAdventureMap, shopUnlock.IsUnlocked())
      .Subscribe(life, [this] { Rebuild(); });
}

void HudModel::Rebuild() {
  varnholt::HudState hud;
  BottomHudState bottom;
  // Always built from the lowest panel up, so that one that was closed leaves no trace.
  for (const PanelView* panel : _panels.OpenPanelViews().FromLowest()) {
    const AroundPanel around = panel->Around();
    if (hud.AdBubbles == HudOverlay) hud.AdBubbles = HudUnderlay;  // the panel below had use for them
    hud = around.Hud.value_or(hud);
    bottom = around.Bottom.value_or(bottom);
  }
  if (!_shopUnlock.IsUnlocked().Value()) hud.SuperCash = Hidden;
  if (hud.AdventureEvolution != Hidden && !_onAdventureMap.Value())
    hud.AdventureEvolution = hud.CaptainCash = Hidden;
  const bool inBattles = _inBattles.Value();
  _hud.Set(inBattles ? kNoHud : hud);
  _bottom.Set(inBattles ? kNoBottomHud : bottom);
}

}  // namespace varnholt
