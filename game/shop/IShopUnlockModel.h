#pragma once
#include <cstdint>

#include "base/reactive/ReactiveProperty.h"

namespace varnholt {

// Whether the player may enter the shop yet.
class IShopUnlockModel {
 public:
  virtual ~IShopUnlockModel() = default;
  virtual const IReadOnlyReactiveProperty<bool>& IsUnlocked() const = 0;
  virtual std::int32_t UnlockCondition() const = 0;  // docks
};

}  // namespace varnholt
