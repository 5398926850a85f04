#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "base/reactive/Disposer.h"
#include "base/reactive/Subject.h"
#include "game/economy/purchases/StoreProducts.h"

namespace varnholt {
namespace {

TEST(StoreProducts, HearsOfItsOwnPurchasesOnly) {
  const Subject<StoreProduct> purchases;
  Disposer life;
  int bought = 0;
  ForStoreStringAsUnitObservable(purchases, "gems.small").Subscribe(life, [&] { ++bought; });
  for (const char* product : {"gems.small", "Gems.Small", "gems.large"}) purchases.OnNext({product});
  EXPECT_EQ(bought, 1);
}

}  // namespace
}  // namespace varnholt
