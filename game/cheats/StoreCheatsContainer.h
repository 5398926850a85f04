#pragma once
#include "game/cheats/AbstractCheatContainer.h"
#include "game/economy/purchases/IapService.h"
#include "platform/store/TestStore.h"

namespace varnholt {

// Asks the store for whatever is sold, also before there is an offer, and makes it forget all of it.
class StoreCheatsContainer final : public AbstractCheatContainer {
 public:
  StoreCheatsContainer(IDisposer& life, CheatConsole& console, IapService& store, TestStore& stand)
      : AbstractCheatContainer(life, console) {
    Category("Store");
    Number("IapId", _iapId);
    Key("Purchase", [this, &store] { store.Purchase(_iapId); });
    Key("Restore", [&store] { store.Restore(); });
    Key("ClearPurchases", [&stand] { stand.ForgetAll(); });
  }

 private:
  std::int32_t _iapId = 100;
};

}  // namespace varnholt
