#include "platform/store/TestCustomer.h"

#include "base/logging/LogCalls.h"

namespace varnholt {

void TestCustomer::Ask(const StoreProduct& product, const std::string& price,
                       std::function<void(TestStoreAnswer)> answer) {
  const TestStorePrice& page = _products.Of(product.StoreSpecificId);
  _view->SetProduct(_words.Get(page.Name), page.StoreId, page.Sprite);
  _view->SetPrice(FormatMessage(_words.Get("BuyFor"), {price}));
  _view->SetVisible(true);
  const auto answerWith = [&](const IReadOnlyButton& button, TestStoreAnswer what) {
    button.OnClickAsObservable().Subscribe(_showing, [this, answer, what] {
      const auto reply = answer;  // a copy: this subscription, which holds it, ends below
      const TestStoreAnswer said = what;
      _view->SetVisible(false);
      _showing.Reset();
      reply(said);
    });
  };
  answerWith(_view->BuyButton(), TestStoreAnswer::Buy);
  answerWith(_view->CancelButton(), TestStoreAnswer::Cancel);
  answerWith(_view->DeclineButton(), TestStoreAnswer::Decline);
}

}  // namespace varnholt
