#pragma once
#include <functional>
#include <string>
#include <vector>

#include "game/battle/combat/Fight.h"
#include "game/fleet/ShipsData.h"

namespace varnholt::pace {

// A ship that could fight.
struct Sailor {
  std::string id;
  CombatantDto ship;  // in no place yet
  double health = 0;  // what is left of her; 0: all
};

// Who stands where, and when each captain acts: seconds after the first shots, slot by slot.
struct BattlePlan {
  std::vector<Sailor> ships;
  std::vector<double> buttons;
};

// Tries a fight in the head, as those do who think before they fight.
class Tactics {
 public:
  Tactics(const ShipsData& shipTable, const CaptainsData& captainTable, const IBattleShipStatsProvider& own)
      : _shipTable(shipTable), _captainTable(captainTable), _own(own) {}

  // What is left of the player's fleet, 0 to 1; after a defeat what is left of the enemies, below 0.
  double Try(const BattlePlan& plan, const std::vector<EnemyShip>& enemies) const;
  // The best of all places, with buttons at sensible moments.
  BattlePlan Best(std::vector<Sailor> ships, const std::vector<EnemyShip>& enemies) const;

 private:
  const ShipsData& _shipTable;
  const CaptainsData& _captainTable;
  const IBattleShipStatsProvider& _own;
};

}  // namespace varnholt::pace
