#pragma once

namespace varnholt {

// Takes the player into battle and back to the map.
class IShipBattlesLauncher {
 public:
  virtual ~IShipBattlesLauncher() = default;
  virtual void Launch() = 0;  // throws while there is a battle
  virtual void CloseBattle() = 0;
  // Already when the player leaves the map, which can still be seen for a moment.
  virtual bool IsInBattle() const = 0;
};

}  // namespace varnholt
