#pragma once
#include "base/container/Serves.h"
#include "game/fleet/docks/DocksPoolPersistence.h"
#include "game/shop/IShopUnlockModel.h"

namespace varnholt {

// The shop opens with the third dock.
class ShopUnlockModel final : public IShopUnlockModel {
 public:
  using Interfaces = Serves<IShopUnlockModel>;
  ShopUnlockModel(IDisposer& life, const DocksPoolPersistence& ownDocks)
      : _isUnlocked(ToProperty(
            ownDocks.DocksCount().Select([](std::int32_t count) { return count >= kUnlockCondition; }),
            life)) {}
  const IReadOnlyReactiveProperty<bool>& IsUnlocked() const override { return _isUnlocked; }
  std::int32_t UnlockCondition() const override { return kUnlockCondition; }

 private:
  static constexpr std::int32_t kUnlockCondition = 3;
  IReadOnlyReactiveProperty<bool> _isUnlocked;
};

}  // namespace varnholt
