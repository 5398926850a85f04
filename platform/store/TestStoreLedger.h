#pragma once
#include <cstdint>
#include <string>
#include <vector>

#include "base/records/Fields.h"

namespace varnholt {

// A purchase as the store remembers it, whatever becomes of the game.
struct TestStoreTransaction {
  std::string TransactionId;
  std::string StoreId;
  bool Confirmed = false;
  void Tell(Fields& f) {
    f("TransactionId", TransactionId);
    f("StoreId", StoreId);
    f("Confirmed", Confirmed);
  }
};

struct TestStoreLedger {
  std::int32_t LastNumber = 0;  // no two transactions ever have the same
  std::vector<TestStoreTransaction> Transactions;
  void Tell(Fields& f) {
    f("LastNumber", LastNumber);
    f("Transactions", Transactions);
  }
};

}  // namespace varnholt
