#pragma once
#include "base/records/Fields.h"

namespace varnholt {

struct NetworkSettings {
  bool LoopbackCounts = true;  // a computer that reaches only itself is online: the game's server runs there
  void Tell(Fields& f) { f("LoopbackCounts", LoopbackCounts); }
};

}  // namespace varnholt
