#pragma once

namespace varnholt {

class Context;

// What each ship of the player's has for herself, in a small context that her models were given to.
class ShipViewInstaller {
 public:
  void Install(Context& ship);
};

}  // namespace varnholt
