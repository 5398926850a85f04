#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "base/reactive/Disposer.h"
#include "base/reactive/Subject.h"
#include "game/shop/StoreProducts.h"

namespace varnholt {
namespace {

struct Product {
  const Product& Definition() const { return *this; }
  const std::string& StoreSpecificId() const { return id; }
  std::string id;
};

TEST(StoreProducts, HearsOfItsOwnPurchasesOnly) {
  const Subject<const Product*> purchases;
  Disposer life;
  int bought = 0;
  ForStoreStringAsUnitObservable(Observable<const Product*>(purchases), "gems.small").Subscribe(life, [&] {
    ++bought;
  });
  for (const Product& product : {Product{"gems.small"}, Product{"Gems.Small"}, Product{"gems.large"}})
    purchases.OnNext(&product);
  EXPECT_EQ(bought, 1);
}

}  // namespace
}  // namespace varnholt
