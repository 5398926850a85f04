#pragma once
#include "game/economy/CurrencyParticleSystemTrigger.h"
#include "game/idle/IdleCashGainedPopupView.h"
#include "game/idle/IdleTexts.h"
#include "game/screen/panels/PanelController.h"
#include "game/videos/consecutiveads/ConsecutiveAdController.h"

namespace varnholt {

// Celebrates gold that was multiplied as it was collected. By then it is in the chest already.
class IdleCashGainedPopupController final : public PanelController<IdleCashGainedPopupView> {
 public:
  IdleCashGainedPopupController(IDisposer& life, const Lazy<IdleCashGainedPopupView>& view,
                                const PanelFramework& framework, CurrencyParticleSystemTrigger& particles,
                                const IdleTexts& texts,
                                const ConsecutiveAdController::Factory& makeConsecutiveAds)
      : PanelController(life, view, framework, PanelOpenStrategy::ReplaceTopMostPanel),
        _texts(texts),
        _makeConsecutiveAds(makeConsecutiveAds) {
    OnClosed().Subscribe(life, [&particles] { particles.TriggerCurrencyParticles(CurrencyType::Gold); });
  }
  void ShowPanel(double idleCash, double multiplier) {
    View().SetDescription(_texts.IdleCashGainedDescription(multiplier));
    View().SetCashBefore(IdleTexts::Cash(idleCash));
    View().Gold.Show(idleCash);
    View().Gold.CountTo(idleCash * multiplier);
    Open();
  }

 private:
  void InitializeView() override {
    _gifts = _makeConsecutiveAds(ConsecutiveAdView(View().ConsecutiveAds()));
    View().Collect().OnClickAsObservable().Subscribe(_life, [this] { Close(); });
  }

  const IdleTexts& _texts;
  const ConsecutiveAdController::Factory& _makeConsecutiveAds;
  std::shared_ptr<ConsecutiveAdController> _gifts;
};

}  // namespace varnholt
