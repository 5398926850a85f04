#include "game/hud/HudModel.h"

#include <ranges>

namespace varnholt {

HudModel::HudModel(IDisposer& life, const PanelManagementService& panels) {
  const auto& open = panels.OpenPanelViews();
  Merge(open.ObserveAdd(), open.ObserveRemove()).Subscribe(life, [this, &open] {
    // From the lowest up: a panel that was closed leaves no trace.
    varnholt::HudState hud;
    BottomHudState bottom;
    for (const PanelView* panel : open | std::views::reverse) {
      const AroundPanel around = panel->Around();
      hud = around.Hud.value_or(hud);
      bottom = around.Bottom.value_or(bottom);
    }
    _hud.Set(hud);
    _bottom.Set(bottom);
  });
}

}  // namespace varnholt
