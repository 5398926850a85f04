#pragma once
#include "engine/input/Touchable.h"

namespace varnholt {

// Keeps touches from what lies behind: the paper of a panel, the shade around it.
class Blocker final : public Touchable {
 public:
  bool ReachesOut() const override { return false; }
};

}  // namespace varnholt
