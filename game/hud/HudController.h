#pragma once
#include <map>
#include <memory>
#include <vector>

#include "base/container/IInitializable.h"
#include "game/balance/EnergyConfig.h"
#include "game/economy/CaptainCashPersistence.h"
#include "game/economy/CashPersistence.h"
#include "game/economy/CurrencyParticleSystemTrigger.h"
#include "game/economy/EnergyModel.h"
#include "game/economy/SuperCashPersistence.h"
#include "game/fleet/IdleCashPerSecondProvider.h"
#include "game/hud/CountersView.h"
#include "game/hud/CurrencyHudController.h"
#include "game/hud/CurrencyParticleSystemView.h"
#include "game/hud/HudBubblesView.h"
#include "game/hud/HudModel.h"
#include "game/hud/HudView.h"
#include "game/idle/IdleTexts.h"
#include "game/idle/MaxIdleTimeProvider.h"
#include "game/player/settings/SettingsNotification.h"
#include "game/screen/messages/TextBannerService.h"
#include "game/screen/panels/PanelRequests.h"
#include "game/screen/texts/LocalizationKeys.h"

namespace varnholt {

// Shows what the player has and what comes in by itself, as far as the top-most panel leaves room for it.
// What was collected flies to its counter.
class HudController final : public IInitializable {
 public:
  struct Surroundings {
    const HudModel& Hud;
    const CashPersistence& Cash;
    const SuperCashPersistence& SuperCash;
    const EnergyPersistence& Energy;
    const EnergyConfig& EnergyRules;
    const EnergyModel& EnergyGrowth;
    const CaptainCashPersistence& CaptainCash;
    const IdleCashPerSecondProvider& IdleEarnings;
    const MaxIdleTimeProvider& MaxIdleTime;
    const CurrencyParticleSystemTrigger& Particles;
    const CurrencyHudController::Surroundings& Counting;
    const LocalizationKeys& Terms;
    const IdleTexts& AwayTexts;
    TextBannerService& Banners;
    const SettingsNotification& Notification;
    OpenPanelService& OpenPanels;
    const PanelManagementService& Panels;
    Scheduler& Time;
  };
  struct Views {
    HudView& Buttons;
    CountersView& Counters;
    HudBubblesView& BubblePlaces;
    AdBubblesView& VideoBubbles;
    CurrencyParticleSystemView& FlyingCurrencies;
  };
  HudController(IDisposer& life, const Views& views, const Surroundings& around)
      : _life(life), _views(views), _around(around) {}
  void Initialize() override;

 private:
  void CountCurrencies();
  void ShowIncome();
  void ShowState();
  void ShowBubbles();
  bool AreCountersCovered() const;
  void PlayFor(CurrencyType currencyType);

  IDisposer& _life;
  const Views& _views;
  const Surroundings& _around;
  std::multimap<CurrencyType, std::unique_ptr<CurrencyHudController>> _counters;
  std::map<CurrencyType, std::unique_ptr<CustomLifecycle>> _flights;
  SerialDisposable _bubbles;  // the pause before they come back
};

}  // namespace varnholt
