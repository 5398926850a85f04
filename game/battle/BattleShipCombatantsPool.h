#pragma once
#include "base/container/IInitializable.h"
#include "game/battle/BattleLevelSelectionModel.h"
#include "game/battle/PlayerShipBattleModel.h"

namespace varnholt {

// Who takes part in a battle: the enemies of its level, and the player's ships as they are chosen.
class BattleShipCombatantsPool final : public IInitializable {
 public:
  BattleShipCombatantsPool(Fight& fight, const IBattleProvider& levels,
                           const BattleLevelSelectionModel& level, const ShipsData& shipTable,
                           const ShipsPoolPersistence& fleet,
                           const PlayerShipBattleModel::Factory& makeFighter)
      : _fight(fight),
        _levels(levels),
        _level(level),
        _shipTable(shipTable),
        _fleet(fleet),
        _makeFighter(makeFighter) {}
  void Initialize() override;

  const std::vector<BattleFleet::Ship>& EnemyCombatants() const { return _fight.Enemy().Ships(); }
  const std::vector<BattleFleet::Ship>& PlayerCombatants() const { return _fight.Player().Ships(); }
  const std::vector<std::shared_ptr<PlayerShipBattleModel>>& PlayerShips() const { return _player; }

  void CreatePlayerShipBattleModel(const std::string& shipId, std::int32_t slot);
  void RemovePlayerShipBattleModel(const std::string& shipId);  // these two throw when she doesn't take part
  PlayerShipBattleModel& GetPlayerShipBattleModel(const std::string& shipId) const;
  void PersistHealth();

 private:
  Fight& _fight;
  const IBattleProvider& _levels;
  const BattleLevelSelectionModel& _level;
  const ShipsData& _shipTable;
  const ShipsPoolPersistence& _fleet;
  const PlayerShipBattleModel::Factory& _makeFighter;
  std::vector<std::shared_ptr<PlayerShipBattleModel>> _player;
};

}  // namespace varnholt
