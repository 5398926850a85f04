#pragma once
#include "game/battle/adventure/AdventureBattleProvider.h"
#include "game/battle/adventure/AdventureBonusCollectibleEffectModel.h"
#include "game/battle/saga/SagaBattleProvider.h"
#include "game/fleet/ShipsPoolPersistence.h"

namespace varnholt {

// How the player's strongest ships would do in the next battle. It leaves out their places in the line-up and
// their captains, though these can decide a fair fight.
class BattleForecast {
 public:
  struct Surroundings {
    const ShipsPoolPersistence& Fleet;
    const ShipsData& ShipTable;
    const SagaBattleProvider& SagaBattles;
    const AdventureBattleProvider& AdventureBattles;
    const AdventureBattlePersistence& Adventure;
    const AdventureBonusCollectibleEffectModel& Finds;
  };
  explicit BattleForecast(const Surroundings& around) : _around(around) {}

  // 1: as strong as the enemies. 0: there is nobody to fight.
  double Saga() const;
  double Adventure() const;  // against today's enemies

 private:
  struct Ship {
    double power, health, damage;  // damage per second
  };
  Ship Fit(const ShipPersistence& ship) const;
  double Compare(std::vector<Ship> fleet, const IBattleProvider& battles, std::int32_t level) const;

  const Surroundings& _around;
};

}  // namespace varnholt
