#pragma once
#include "base/reactive/ReactiveProperty.h"

namespace varnholt {

// What stays on the screen whatever the player looks at. In battle none of it does.
class IHudModel {
 public:
  virtual ~IHudModel() = default;
  virtual const IReadOnlyReactiveProperty<bool>& InBattles() const = 0;
  virtual void SetInBattles(bool inBattles) = 0;  // shows at once: call it while the screen is covered
};

}  // namespace varnholt
