#pragma once

namespace varnholt {

class Context;

// What shows a battle joins it here. Without a screen nobody does, and the battle is the same.
class IBattleScreen {
 public:
  virtual ~IBattleScreen() = default;
  virtual void Install(Context& battle) = 0;
};

}  // namespace varnholt
