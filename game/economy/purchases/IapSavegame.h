#pragma once
#include <cstdint>
#include <map>
#include <string>
#include <vector>

#include "base/json/SerializableTimestamp.h"
#include "base/records/Fields.h"

namespace varnholt {

// What was bought, and since when offers stand.
struct IapSavegame {
  std::vector<std::int32_t> PurchaseIapIds;
  std::map<std::int32_t, SerializableTimestamp> OfferUnlockedTimes;
  std::vector<std::string> TransactionIds;  // of all that this island has been given
  void Tell(Fields& f) {
    f("PurchaseIapIds", PurchaseIapIds);
    f("OfferUnlockedTimes", OfferUnlockedTimes);
    f("TransactionIds", TransactionIds);
  }
};

}  // namespace varnholt
