#pragma once
#include "game/balance/InstantCashBundlesConfig.h"
#include "game/fleet/IdleCashPerSecondProvider.h"

namespace varnholt {

// What so many seconds of the fleet's work without the player are worth.
class InstantCashModel {
 public:
  InstantCashModel(const IdleCashPerSecondProvider& idleEarnings, const InstantCashBundlesConfig& cashPacks)
      : _idleEarnings(idleEarnings), _cashPacks(cashPacks) {}

  // Follows what the fleet earns.
  IReadOnlyReactiveProperty<double> GetInstantCashAmount(std::int64_t seconds, IDisposer& life) const {
    return ToProperty(_idleEarnings.IdleCashPerSecond().Select([this, seconds](double cash) {
      return (cash > 0 ? cash : _cashPacks.DefaultInstantCashProduction) * static_cast<double>(seconds);
    }),
                      life);
  }

 private:
  const IdleCashPerSecondProvider& _idleEarnings;
  const InstantCashBundlesConfig& _cashPacks;
};

}  // namespace varnholt
