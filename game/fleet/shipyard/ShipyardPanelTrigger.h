#pragma once
#include <cstdint>

#include "base/reactive/Subject.h"
#include "game/balance/SizeType.h"

namespace varnholt {

// Who wants to see the shipyard asks here: its panel, or the building on the island.
class ShipyardPanelTrigger {
 public:
  struct Request {
    varnholt::SizeType SizeType;
    std::int32_t ShipType;  // the list shows it at once; 0 for none
  };
  const Subject<Unit>& OpenShipyard() const { return _openShipyard; }  // where most docks are free
  const Subject<Unit>& FocusTrigger() const { return _focusTrigger; }
  const Observable<Request>& OpenShipyardInSize() const { return _openShipyardInSize; }
  void OpenShipyardIn(SizeType sizeType, std::int32_t shipType) const {
    _openShipyardInSize.OnNext({sizeType, shipType});
  }

 private:
  Subject<Unit> _openShipyard, _focusTrigger;
  Subject<Request> _openShipyardInSize;
};

}  // namespace varnholt
