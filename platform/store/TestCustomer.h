#pragma once
#include "base/container/Lazy.h"
#include "base/container/Serves.h"
#include "base/reactive/CustomLifecycle.h"
#include "engine/text/Texts.h"
#include "platform/store/ITestCustomer.h"
#include "platform/store/TestStoreConfig.h"
#include "platform/store/TestStoreView.h"

namespace varnholt {

// Whoever plays decides what the test store hears.
class TestCustomer final : public ITestCustomer {
 public:
  using Interfaces = Serves<ITestCustomer>;
  TestCustomer(IDisposer& life, const Lazy<TestStoreView>& view, const TestStoreConfig& products,
               const Texts& words)
      : _showing(life), _view(view), _products(products), _words(words) {}
  void Ask(const StoreProduct& product, const std::string& price,
           std::function<void(TestStoreAnswer)> answer) override;

 private:
  CustomLifecycle _showing;
  const Lazy<TestStoreView> _view;
  const TestStoreConfig& _products;
  const Texts& _words;
};

}  // namespace varnholt
