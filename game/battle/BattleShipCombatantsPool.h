#pragma once
#include "base/container/IInitializable.h"
#include "game/battle/BattleLevelSelectionModel.h"
#include "game/battle/PlayerShipBattleModel.h"

namespace varnholt {

// Who takes part in a battle: the enemies of its level, and the player's ships as they are chosen.
class BattleShipCombatantsPool final : public IInitializable {
 public:
  BattleShipCombatantsPool(Fight& fight, const IBattleProvider& battles,
                           const BattleLevelSelectionModel& level, const ShipsData& ships,
                           const ShipsPoolPersistence& fleet, const PlayerShipBattleModel::Factory& make)
      : _fight(fight), _battles(battles), _level(level), _ships(ships), _fleet(fleet), _make(make) {}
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
  const IBattleProvider& _battles;
  const BattleLevelSelectionModel& _level;
  const ShipsData& _ships;
  const ShipsPoolPersistence& _fleet;
  const PlayerShipBattleModel::Factory& _make;
  std::vector<std::shared_ptr<PlayerShipBattleModel>> _player;
};

}  // namespace varnholt
