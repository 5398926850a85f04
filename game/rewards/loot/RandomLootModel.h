#pragma once
#include "base/container/IInitializable.h"
#include "base/reactive/Subject.h"
#include "game/balance/RandomLootConfig.h"
#include "game/economy/CashPersistence.h"
#include "game/fleet/FleetProductionModel.h"

namespace varnholt {

// Every now and then a pile of gold turns up on the island. It is worth some seconds of the fleet's work.
class RandomLootModel final : public IInitializable {
 public:
  RandomLootModel(IDisposer& life, const RandomLootConfig& config, const FleetProductionModel& production,
                  CashPersistence& cash, Scheduler& time)
      : _life(life), _config(config), _production(production), _cash(cash), _time(time) {}
  void Initialize() override;

  const Observable<RandomLoot>& AddLoot() const { return _addLoot; }  // where there is room for it
  double Collect(const RandomLoot& loot);                             // the gold that it was worth
  const Observable<RandomLoot>& GoldPileCollected() const { return _collected; }

 private:
  IDisposer& _life;
  const RandomLootConfig& _config;
  const FleetProductionModel& _production;
  CashPersistence& _cash;
  Scheduler& _time;
  Subject<RandomLoot> _addLoot, _collected;
};

}  // namespace varnholt
