/*
 * Fills the fight with the enemies of the selected level and keeps the models of the player's
 * ships that take part. Player ships are added and removed by id as the choice changes, and what
 * is removed here also leaves the fight. PersistHealth passes on to each of the player's ships;
 * enemies have no part in it.
 */
#include "game/battle/BattleShipCombatantsPool.h"

#include <algorithm>
#include <stdexcept>

namespace varnholt {

void BattleShipCombatantsPool::Initialize() {
  // Counted up before use, so the first enemy stands in slot 1, although its index in
  // GetEnemyShips is 0.
  std::int32_t slot = 0;
  for (const EnemyShip& ship : _levels.GetEnemyShips(_level.SelectedLevel().Value()))
    _fight.Add({.ShipType = ship.shipType,
                .ShipLevel = ship.shipLevel,
                .Slot = ++slot,
                .IsBoss = ship.isBoss,
                .IsEnemy = true},
               _shipTable);
}

void BattleShipCombatantsPool::CreatePlayerShipBattleModel(const std::string& shipId, std::int32_t slot) {
  const ShipPersistence* const ship = _fleet.GetShipPersistence(shipId);
  // An unknown id comes back as null, so it is caught before the pointer is followed.
  if (!ship) throw std::out_of_range("The player has no ship " + shipId);
  _player.push_back(_makeFighter(*ship, slot));
}

void BattleShipCombatantsPool::RemovePlayerShipBattleModel(const std::string& shipId) {
  const auto ship = std::ranges::find_if(_player, [&shipId](const auto& s) { return s->Id() == shipId; });
  if (ship == _player.end()) throw std::logic_error("Trying to remove a model not created.");
  // Must come before erase, as the combatant is reached through the entry that erase takes away.
  _fight.Remove((*ship)->Combatant());
  _player.erase(ship);
}

// The reference is good only until the ship is removed from the pool.
PlayerShipBattleModel& BattleShipCombatantsPool::GetPlayerShipBattleModel(const std::string& shipId) const {
  const auto ship = std::ranges::find_if(_player, [&shipId](const auto& s) { return s->Id() == shipId; });
  if (ship == _player.end()) throw std::out_of_range("No ship of that name takes part: " + shipId);
  return **ship;
}

void BattleShipCombatantsPool::PersistHealth() {
  for (const auto& ship : _player) ship->PersistHealth();
}

}  // namespace varnholt
