#pragma once
#include <map>
#include <optional>
#include <set>

#include "game/fleet/ShipModelPool.h"
#include "game/fleet/docks/DocksModelPool.h"
#include "game/fleet/shipyard/ShipyardShipModelPool.h"
#include "tools/pace/Battles.h"
#include "tools/pace/Captains.h"
#include "tools/pace/Prices.h"
#include "tools/pace/Treasures.h"
#include "tools/pace/Visits.h"

namespace varnholt::pace {

// A sensible player: sends ships out, builds what there are parts for, and saves for whatever pays off
// soonest.
class Player {
 public:
  Player(World& world, Diary& diary);

  // Both in seconds since the island was new.
  void Play(double from, double until);
  void EndDay();
  void BuyPack();  // of gems, for money

 private:
  struct Plan {
    enum Kind { Upgrade, Dock, Replace } kind;
    double price;       // to be saved for
    double cost, gain;  // until it pays off; what it then brings in a second
    ShipModel* ship = nullptr;
    ShipyardShipModel* type = nullptr;  // that takes the ship's place
  };

  // Each takes so many seconds, or 0 when there is nothing to do.
  double Act();
  double SendOut();
  double Build();
  double Buy(const Plan& plan);
  double BuyUpgrade(ShipModel& ship);
  double BuyDock();

  void Choose();
  void PlanUpgrades(std::vector<Plan>& plans, ShipModel& ship) const;
  void PlanDock(std::vector<Plan>& plans) const;
  void PlanReplacements(std::vector<Plan>& plans) const;

  std::vector<ShipModel*> Fleet() const;              // without stored ships
  double Income() const;                              // a second, as it is played
  ShipyardShipModel* Buildable(SizeType size) const;  // the best one now, or null
  void BuildShip(ShipyardShipModel& type);
  void ExchangeParts();
  void Notice();

  World& _world;
  Diary& _diary;
  const ShipsData& _shipTable;
  CashPersistence& _cash;
  ShipModelPool& _ships;
  const ShipyardShipModelPool& _shipPlans;
  DocksModelPool& _docks;
  const Prices _prices;
  Missions _missions;
  Battles _battles;
  Captains _captains;
  Treasures _treasures;
  Visits _visits;

  std::optional<Plan> _plan;
  double _chosen = 0, _played = 0;
  double _looking = 0;                           // seconds, at what was in a chest
  ShipModel* _finger = nullptr;                  // is on its way to this ship
  const ShipModel* _panel = nullptr;             // of this ship is open
  std::map<std::string, std::int32_t> _numbers;  // of ships, as they were built
  std::set<std::string> _affordable;
};

}  // namespace varnholt::pace
