#pragma once
#include <cstdint>
#include <string>
#include <vector>

#include "base/records/Fields.h"

namespace varnholt {

struct TestStorePrice {
  std::string StoreId;
  std::int32_t Cents = 0;
  void Tell(Fields& f) {
    f("StoreId", StoreId);
    f("Cents", Cents);
  }
};

// What things cost where no phone's store names the price.
struct TestStoreConfig {
  static constexpr const char* kConfig = "TestStoreConfig";
  std::vector<TestStorePrice> Prices;
  void Tell(Fields& f) { f("Prices", Prices); }
};

}  // namespace varnholt
