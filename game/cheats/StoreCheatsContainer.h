#pragma once
#include "game/balance/IapDataConfig.h"
#include "game/cheats/AbstractCheatContainer.h"
#include "game/economy/purchases/IapService.h"
#include "platform/store/TestStore.h"

namespace varnholt {

// Asks the store for whatever is sold, also before there is an offer, and makes it forget all of it.
class StoreCheatsContainer final : public AbstractCheatContainer {
 public:
  StoreCheatsContainer(IDisposer& life, CheatConsole& console, IapService& store, TestStore& stand,
                       const IapDataConfig& products)
      : AbstractCheatContainer(life, console) {
    Category("Store");
    std::vector<std::int32_t> ids;
    for (const IapData& product : products.GetAllIaps()) ids.push_back(product.IapId);
    Id("IapId", _iapId, ids);
    Key("Purchase", [this, &store] { store.Purchase(_iapId); });
    Key("Restore", [&store] { store.Restore(); });
    Key("ClearPurchases", [&stand] { stand.ForgetAll(); });
  }

 private:
  std::int32_t _iapId = 100;
};

}  // namespace varnholt
