#pragma once
#include <cstdint>
#include <optional>

#include "base/reactive/Subject.h"

namespace varnholt {

// The shelves of the shop.
enum class ShopCategoryType : std::int32_t {
  Energy = 10,
  SuperCash = 20,
  InstantCash = 30,
  Chests = 40,
  Boosts = 50,
  CaptainCash = 60
};

// Whoever tells the player that something is missing leads to the shelf that sells it. Without a category the
// shop opens at its top.
class IShopTrigger {
 public:
  virtual ~IShopTrigger() = default;
  virtual const Subject<std::optional<ShopCategoryType>>& OpenShopSubject() const = 0;
};

}  // namespace varnholt
