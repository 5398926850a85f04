#pragma once
#include <string>
#include <vector>

#include "game/battle/battlegrounds/BattleShipDetailItemView.h"
#include "game/screen/panels/PanelView.h"

namespace varnholt {

// The ships of both sides, place by place: who lies opposite whom.
class BattleShipDetailView final : public PanelView {
 public:
  BattleShipDetailView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : PanelView(life, stage, loader, "BattleShipDetailView") {
    for (const char* slot : {"1", "2", "3", "4", "5"}) {
      PlayerShipDetailItemViews.emplace_back(Part("Player" + std::string(slot)));
      EnemyShipDetailItemViews.emplace_back(Part("Enemy" + std::string(slot)));
    }
  }
  AroundPanel Around() const override { return {}; }

  std::vector<BattleShipDetailItemView> PlayerShipDetailItemViews, EnemyShipDetailItemViews;
};

}  // namespace varnholt
