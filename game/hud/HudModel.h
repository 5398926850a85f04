#pragma once
#include "base/container/Serves.h"
#include "game/hud/IHudModel.h"
#include "game/screen/panels/PanelManagementService.h"
#include "game/shop/IShopUnlockModel.h"

namespace varnholt {

// Knows what stays on the screen whatever the player looks at: that depends on the top-most panel. Some
// currencies are counted only where they are spent.
class HudModel final : public IHudModel {
 public:
  using Interfaces = Serves<IHudModel, HudModel>;
  HudModel(IDisposer& life, const PanelManagementService& panels, const IShopUnlockModel& shopUnlock);

  const IReadOnlyReactiveProperty<varnholt::HudState>& HudState() const { return _hud; }
  const IReadOnlyReactiveProperty<BottomHudState>& BottomHud() const { return _bottom; }
  const IReadOnlyReactiveProperty<bool>& InBattles() const override { return _inBattles; }
  void SetInBattles(bool inBattles) override { _inBattles.Set(inBattles); }
  // The adventure's own counters are shown only on its map. Call this when that map can be seen.
  void SetOnAdventureMap(bool onAdventureMap) { _onAdventureMap.Set(onAdventureMap); }
  void Rebuild();  // for a panel that wants something else around it from now on

 private:
  const PanelManagementService& _panels;
  const IShopUnlockModel& _shopUnlock;
  ReactiveProperty<varnholt::HudState> _hud;
  ReactiveProperty<BottomHudState> _bottom;
  ReactiveProperty<bool> _inBattles, _onAdventureMap;
};

}  // namespace varnholt
