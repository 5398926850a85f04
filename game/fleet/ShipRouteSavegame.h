#pragma once

#include "base/records/Fields.h"

namespace varnholt {

// A trip: how long it still takes, and whether its cash was paid.
struct ShipRouteSavegame {
  double SecondsLeft = 0;
  bool Collected = true;
  void Tell(Fields& f) {
    f("SecondsLeft", SecondsLeft);
    f("Collected", Collected);
  }
};

}  // namespace varnholt
