#include "game/shop/ConfirmSuperCashPurchaseService.h"
#include "tests/support/PanelsOnScreen.h"

namespace varnholt {
namespace {

class ConfirmSuperCashPurchaseTest : public PanelsOnScreen {
 protected:
  ConfirmSuperCashPurchaseTest() {
    _game.Single<ShopTexts>();
    _game.Single<ConfirmSuperCashPurchasePopupView>();
    _game.Single<ConfirmSuperCashPurchaseService>();
    Start();
  }
  void Ask(const char* what, double gems, std::function<void()> buy) {
    _game.Get<IConfirmSuperCashPurchaseService>().OpenConfirmPopup(std::move(buy),
                                                                   {"Buy this?", what, "gold_2", gems});
    Wait(0.4);
  }
};

TEST_F(ConfirmSuperCashPurchaseTest, GemsAreSpentOnceAndOnlyWhenThePlayerSaysSo) {
  int bought = 0;
  Ask("gold", 180, [&] { ++bought; });
  EXPECT_EQ(Reads("SuperCashAmount"), "Buy for <sprite name=\"icon_gem\"> 180");
  Tap("ConfirmSuperCashPurchasePopupView/CloseButton");
  Tap("ConfirmButton");
  EXPECT_EQ(bought, 0);
  Wait(0.2);

  Ask("gold", 180, [&] { bought += 100; });
  Ask("energy", 40, [&] {
    ++bought;
    Ask("more energy", 80, [&] { bought += 10; });
  });
  EXPECT_EQ(Reads("ConfirmSuperCashPurchasePopupView/Description"), "energy") << "the last wish counts";
  Tap("ConfirmButton");
  EXPECT_EQ(bought, 1);
  Wait(0.4);
  Tap("ConfirmButton");
  Tap("ConfirmButton");
  EXPECT_EQ(bought, 11);
}

}  // namespace
}  // namespace varnholt
