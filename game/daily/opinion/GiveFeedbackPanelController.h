#pragma once
#include "engine/storage/AddressOpener.h"
#include "game/daily/opinion/RateUsPanelView.h"
#include "game/screen/panels/PanelController.h"
#include "game/shell/WebLinks.h"

namespace varnholt {

// Begins an e-mail to us for whoever wants to say more.
class GiveFeedbackPanelController final : public PanelController<GiveFeedbackPanelView> {
 public:
  GiveFeedbackPanelController(IDisposer& life, const Lazy<GiveFeedbackPanelView>& view,
                              const PanelFramework& framework, AddressOpener& addresses)
      : PanelController(life, view, framework, PanelOpenStrategy::OpenOnTop), _addresses(addresses) {}

 private:
  void Show(IDisposer& open) override {
    View().YesButton().OnClickAsObservable().Subscribe(open, [this] {
      Close();
      _addresses.Open(WebLinks::FeedbackMail());
    });
    View().NoButton().OnClickAsObservable().Subscribe(open, [this] { Close(); });
  }

  AddressOpener& _addresses;
};

}  // namespace varnholt
