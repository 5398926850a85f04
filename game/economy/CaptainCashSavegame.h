#pragma once

#include "base/records/Fields.h"

namespace varnholt {

// What captains are won with.
struct CaptainCashSavegame {
  double Amount = 0;
  void Tell(Fields& f) { f("Amount", Amount); }
};

}  // namespace varnholt
