#include "game/hud/HudModel.h"

namespace varnholt {

HudModel::HudModel(IDisposer& life, const PanelManagementService& panels) {
  const auto& open = panels.OpenPanelViews();
  Merge(open.ObserveAdd(), open.ObserveRemove()).Subscribe(life, [this, &open] {
    const AroundPanel around = open.Count() > 0 ? GetAroundPanel(open.Peek()->Root().Name()) : AroundPanel();
    if (around.Hud) _hud.Set(*around.Hud);
    if (around.Bottom) _bottom.Set(*around.Bottom);
  });
}

}  // namespace varnholt
