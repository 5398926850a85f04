#pragma once
#include <algorithm>
#include <cstdint>
#include <stdexcept>
#include <string>
#include <vector>

#include "base/records/Fields.h"

namespace varnholt {

struct TestStorePrice {
  std::string StoreId;
  std::int32_t Cents = 0;
  std::string Name;  // its term
  std::string Sprite;
  void Tell(Fields& f) {
    f("StoreId", StoreId);
    f("Cents", Cents);
    f("Name", Name);
    f("Sprite", Sprite);
  }
};

// What things cost where no phone's store names the price.
struct TestStoreConfig {
  static constexpr const char* kConfig = "TestStoreConfig";
  std::vector<TestStorePrice> Prices;
  void Tell(Fields& f) { f("Prices", Prices); }

  const TestStorePrice& Of(const std::string& storeId) const {
    const auto price = std::ranges::find(Prices, storeId, &TestStorePrice::StoreId);
    if (price == Prices.end()) throw std::out_of_range("The test store has no price for " + storeId);
    return *price;
  }
};

}  // namespace varnholt
