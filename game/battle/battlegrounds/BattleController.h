#pragma once
#include "game/battle/battlegrounds/EnemyBattleSlotController.h"
#include "game/battle/battlegrounds/PlayerBattleSlotController.h"

namespace varnholt {

// Lays both fleets on the water.
class BattleController final : public IInitializable {
 public:
  BattleController(BattleView& view, const PlayerBattleSlotController::Factory& makePlayer,
                   const EnemyBattleSlotController::Factory& makeEnemy)
      : _view(view), _makePlayer(makePlayer), _makeEnemy(makeEnemy) {}
  void Initialize() override {
    for (BattleSlotView& slot : _view.PlayerSlots) _player.push_back(_makePlayer(slot));
    for (BattleSlotView& slot : _view.EnemySlots) _enemy.push_back(_makeEnemy(slot));
  }

 private:
  BattleView& _view;
  const PlayerBattleSlotController::Factory& _makePlayer;
  const EnemyBattleSlotController::Factory& _makeEnemy;
  std::vector<std::shared_ptr<PlayerBattleSlotController>> _player;
  std::vector<std::shared_ptr<EnemyBattleSlotController>> _enemy;
};

}  // namespace varnholt
