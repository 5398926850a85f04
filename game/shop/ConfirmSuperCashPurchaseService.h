#pragma once
#include "base/container/Serves.h"
#include "game/screen/panels/PanelController.h"
#include "game/shop/ConfirmSuperCashPurchasePopupView.h"
#include "game/shop/IConfirmSuperCashPurchaseService.h"
#include "game/shop/ShopTexts.h"

namespace varnholt {

// One purchase at a time; the next one takes its place.
class ConfirmSuperCashPurchaseService final : public PanelController<ConfirmSuperCashPurchasePopupView>,
                                              public IConfirmSuperCashPurchaseService {
 public:
  using Interfaces = Serves<IConfirmSuperCashPurchaseService>;
  ConfirmSuperCashPurchaseService(IDisposer& life, const Lazy<ConfirmSuperCashPurchasePopupView>& view,
                                  const PanelFramework& framework, const ShopTexts& texts)
      : PanelController(life, view, framework, PanelOpenStrategy::OpenOnTop), _texts(texts) {}

  void OpenConfirmPopup(std::function<void()> onConfirm,
                        const ConfirmSuperCashPurchasePopupVto& vto) override {
    _onConfirm = std::move(onConfirm);
    View().SetTitle(vto.Title);
    View().SetDescription(vto.Description);
    View().SetItemSprite(vto.ItemSprite);
    View().SetSuperCashAmount(_texts.BuyForSupercash(vto.SuperCashAmount));
    Open();
  }

 private:
  void Show(IDisposer& open) override {
    View().ConfirmPurchaseButton().OnClickAsObservable().Subscribe(open, [this] {
      const auto buy = _onConfirm;  // which may ask for the next one
      Close();
      buy();
    });
  }

  const ShopTexts& _texts;
  std::function<void()> _onConfirm;
};

}  // namespace varnholt
