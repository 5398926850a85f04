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
  std::int32_t Sales = 0;  // all there ever were, also those that are used up and forgotten
  std::vector<TestStoreTransaction> Transactions;
  void Tell(Fields& f) {
    f("Sales", Sales);
    f("Transactions", Transactions);
  }
};

}  // namespace varnholt
