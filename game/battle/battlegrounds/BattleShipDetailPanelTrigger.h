#pragma once
#include <memory>
#include <vector>

#include "base/reactive/Subject.h"
#include "game/battle/PlayerShipBattleModel.h"

namespace varnholt {

// Whose details are to be seen.
struct BattleShipDetailPanelDto {
  std::vector<std::shared_ptr<PlayerShipBattleModel>> PlayerShips;
  std::vector<std::shared_ptr<CombatantModel>> EnemyShips;
};

class BattleShipDetailPanelTrigger {
 public:
  const Subject<BattleShipDetailPanelDto>& OpenPanel() const { return _openPanel; }

 private:
  Subject<BattleShipDetailPanelDto> _openPanel;
};

}  // namespace varnholt
