#pragma once
#include "base/reactive/CombineLatest.h"
#include "game/balance/IapDataConfig.h"
#include "game/economy/purchases/IapPersistence.h"

namespace varnholt {

// How long ships work on without the player: two hours, twice as long for each extension that was bought.
class MaxIdleTimeProvider {
 public:
  static constexpr std::int64_t kDefaultIdleTime = 7200;  // seconds
  static constexpr std::int64_t kMaxPotentialIdleTime = 8 * kDefaultIdleTime;

  MaxIdleTimeProvider(IDisposer& life, const IapDataConfig& products, IapPersistence& purchases)
      : _maxIdleTime(ToProperty(Extensions(products, purchases).Select([](const std::vector<bool>& bought) {
          return kDefaultIdleTime << std::ranges::count(bought, true);
        }),
                                life)) {}
  const IReadOnlyReactiveProperty<std::int64_t>& MaxIdleTime() const { return _maxIdleTime; }

 private:
  static Observable<std::vector<bool>> Extensions(const IapDataConfig& products, IapPersistence& purchases) {
    std::vector<Observable<bool>> bought;
    for (const IapType type : {IapType::ExtendIdleCash1, IapType::ExtendIdleCash2, IapType::ExtendIdleCash3})
      bought.push_back(purchases.GetIsPurchased(products.GetIapId(type)));
    return CombineLatest(std::move(bought));
  }
  IReadOnlyReactiveProperty<std::int64_t> _maxIdleTime;
};

}  // namespace varnholt
