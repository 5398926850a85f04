#pragma once
#include <functional>

#include "platform/store/IStore.h"

namespace varnholt {

enum class TestStoreAnswer { Buy, Cancel, Decline };

// Who stands before the test store: a person with a dialog, or a test.
class ITestCustomer {
 public:
  virtual ~ITestCustomer() = default;
  virtual void Ask(const StoreProduct& product, const std::string& price,
                   std::function<void(TestStoreAnswer)> answer) = 0;
};

}  // namespace varnholt
