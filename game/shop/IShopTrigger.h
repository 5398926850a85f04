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

// Whoever lets the player lack something leads to where it is sold. Without a category the shop opens at its
// top.
class IShopTrigger {
 public:
  virtual ~IShopTrigger() = default;
  virtual const Subject<std::optional<ShopCategoryType>>& OpenShopSubject() const = 0;
};

}  // namespace varnholt
