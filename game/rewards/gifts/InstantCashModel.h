#pragma once
#include "game/balance/InstantCashBundlesConfig.h"
#include "game/fleet/IdleCashPerSecondProvider.h"

namespace varnholt {

// What so many seconds of the fleet's work without the player are worth.
class InstantCashModel {
 public:
  InstantCashModel(const IdleCashPerSecondProvider& idle, const InstantCashBundlesConfig& config)
      : _idle(idle), _config(config) {}

  // Follows what the fleet earns.
  IReadOnlyReactiveProperty<double> GetInstantCashAmount(std::int64_t seconds, IDisposer& life) const {
    return ToProperty(_idle.IdleCashPerSecond().Select([this, seconds](double cash) {
      return (cash > 0 ? cash : _config.DefaultInstantCashProduction) * static_cast<double>(seconds);
    }),
                      life);
  }

 private:
  const IdleCashPerSecondProvider& _idle;
  const InstantCashBundlesConfig& _config;
};

}  // namespace varnholt
