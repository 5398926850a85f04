#pragma once

namespace varnholt {

// What stays on the screen whatever the player looks at.
class IHudModel {
 public:
  virtual ~IHudModel() = default;
  // In battle none of it does. Best said while the screen is covered: it shows at once.
  virtual void SetInBattles(bool inBattles) = 0;
};

}  // namespace varnholt
