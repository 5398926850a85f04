#pragma once

#include "base/records/Fields.h"

namespace varnholt {

// The gems.
struct SuperCashSavegame {
  double Amount = 0;
  void Tell(Fields& f) { f("Amount", Amount); }
};

}  // namespace varnholt
