#pragma once
#include "game/balance/BoostCardsConfig.h"
#include "game/economy/CashPersistence.h"
#include "game/fleet/docks/DocksPoolPersistence.h"
#include "game/screen/tutorial/TutorialPersistence.h"

namespace varnholt {

// The treasure chamber is built once the player has enough docks, and gold for it.
class BoostCardsUnlockModel {
 public:
  BoostCardsUnlockModel(IDisposer& life, const BoostCardsConfig& config, const DocksPoolPersistence& ownDocks,
                        CashPersistence& cash, const TutorialPersistence& tutorial, IMVPLogger& log)
      : _config(config),
        _cash(cash),
        _log(log),
        _isUnlocked(
            ToProperty(ownDocks.DocksCount().Select(
                           [needed = config.DockUnlockCount](std::int32_t count) { return count >= needed; }),
                       life)),
        _canBuild(ToProperty(
            cash.Amount().Select([cost = config.BuildingCost](double gold) { return gold >= cost; }), life)),
        _isBuilt(tutorial.BoostCardsOpenedAtLeastOnce()) {}

  const IReadOnlyReactiveProperty<bool>& IsUnlocked() const { return _isUnlocked; }
  const IReadOnlyReactiveProperty<bool>& IsBuilt() const { return _isBuilt; }  // stored as its first visit
  const IReadOnlyReactiveProperty<bool>& CanBuild() const { return _canBuild; }
  double Cost() const { return _config.BuildingCost; }                      // gold
  std::int32_t UnlockCondition() const { return _config.DockUnlockCount; }  // docks
  void Build() {
    if (!_canBuild.Value()) return _log.Error("Trying to acquire BoostCard without funds");
    _cash.Deduct(_config.BuildingCost);
    _isBuilt.Set(true);  // together with the payment, whatever happens next
  }

 private:
  const BoostCardsConfig& _config;
  CashPersistence& _cash;
  IMVPLogger& _log;
  IReadOnlyReactiveProperty<bool> _isUnlocked, _canBuild;
  const TutorialPersistence::Flag& _isBuilt;
};

}  // namespace varnholt
