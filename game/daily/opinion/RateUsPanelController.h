#pragma once
#include "engine/storage/AddressOpener.h"
#include "game/battle/saga/SagaBattlesPersistence.h"
#include "game/daily/opinion/RateUsPanelView.h"
#include "game/daily/opinion/RateUsSavegame.h"
#include "game/economy/CurrencyParticleSystemTrigger.h"
#include "game/economy/SuperCashPersistence.h"
#include "game/reports/analytics/IAnalyticsLogger.h"
#include "game/screen/panels/PanelController.h"
#include "game/screen/panels/PanelQueue.h"
#include "game/shell/BuildKind.h"
#include "platform/reviews/INativeInAppReviewService.h"

namespace varnholt {

// Asks for the player's opinion, once, at a good moment: after some battles won and a chest opened, back
// on the island.
class RateUsPanelController final : public PanelController<RateUsPanelView> {
 public:
  struct Surroundings {
    RateUsSavegame& Savegame;
    const SagaBattlesPersistence& Saga;
    SuperCashPersistence& SuperCash;
    IAnalyticsLogger& Diary;
    CurrencyParticleSystemTrigger& Particles;
    INativeInAppReviewService& Reviews;
    OpenPanelService& OpenPanels;
    PanelQueue& Queue;
    AddressOpener& Addresses;
    const BuildKind& Build;
    Scheduler& Time;
    IMVPLogger& Log;
  };
  RateUsPanelController(IDisposer& life, const Lazy<RateUsPanelView>& view, const PanelFramework& framework,
                        const Surroundings& around)
      : PanelController(life, view, framework, PanelOpenStrategy::OpenOnTop), _around(around) {}
  void Initialize() override;

 private:
  void WaitForAChest();
  void WaitForLeisure();
  void Ask();
  void Show(IDisposer& open) override;
  void Review();

  const Surroundings& _around;
};

}  // namespace varnholt
