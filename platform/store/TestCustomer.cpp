#include "platform/store/TestCustomer.h"

namespace varnholt {

void TestCustomer::Ask(const StoreProduct& product, const std::string& price,
                       std::function<void(TestStoreAnswer)> answer) {
  const std::string& id = product.StoreSpecificId;
  _view->SetProduct(_texts.Get(_products.Of(id).Name), id, price);
  _view->SetVisible(true);
  const auto answerWith = [&](const IReadOnlyButton& button, TestStoreAnswer what) {
    button.OnClickAsObservable().Subscribe(_showing, [this, answer, what] {
      const auto reply = answer;  // this very subscription ends here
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
