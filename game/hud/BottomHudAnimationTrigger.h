#pragma once
#include "base/reactive/Subject.h"

namespace varnholt {

// Points the player at the shipyard: its button in the bottom bar jumps.
class BottomHudAnimationTrigger {
 public:
  void AnimateShipyardButton() { _shipyard.OnNext(); }
  const Observable<Unit>& ShipyardAnimationTrigger() const { return _shipyard; }

 private:
  Subject<Unit> _shipyard;
};

}  // namespace varnholt
