#pragma once

#include "base/records/Fields.h"

namespace varnholt {

// The gold in the chest.
struct CashSavegame {
  double Amount = 0;
  void Tell(Fields& f) { f("Amount", Amount); }
};

}  // namespace varnholt
