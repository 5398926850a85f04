#pragma once
#include "game/panels/PanelManagementService.h"

namespace varnholt {

// Knows what stays on the screen whatever the player looks at: that depends on the top-most panel.
class HudModel {
 public:
  HudModel(IDisposer& life, const PanelManagementService& panels);

  const IReadOnlyReactiveProperty<varnholt::HudState>& HudState() const { return _hud; }
  const IReadOnlyReactiveProperty<BottomHudState>& BottomHud() const { return _bottom; }

 private:
  ReactiveProperty<varnholt::HudState> _hud;
  ReactiveProperty<BottomHudState> _bottom;
};

}  // namespace varnholt
