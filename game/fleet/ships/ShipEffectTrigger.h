#pragma once
#include <string>

#include "base/reactive/ReactiveProperty.h"

namespace varnholt {

// Tells a ship on the island that it was just bought, so that it arrives with a splash.
class ShipEffectTrigger {
 public:
  void TriggerBuyEffect(const std::string& shipId) { _bought.SetForced(shipId); }
  // The ship bought last; empty before the first.
  const IReadOnlyReactiveProperty<std::string>& BoughtShip() const { return _bought; }

 private:
  ReactiveProperty<std::string> _bought;
};

}  // namespace varnholt
