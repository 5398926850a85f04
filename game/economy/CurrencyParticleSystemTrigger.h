#pragma once
#include "base/reactive/Subject.h"
#include "game/economy/CurrencyType.h"

namespace varnholt {

// Whoever has given the player some of a currency lets it fly to its counter.
class CurrencyParticleSystemTrigger {
 public:
  void TriggerCurrencyParticles(CurrencyType currencyType) { _triggered.OnNext(currencyType); }
  const Observable<CurrencyType>& OnTriggered() const { return _triggered; }

 private:
  Subject<CurrencyType> _triggered;
};

}  // namespace varnholt
