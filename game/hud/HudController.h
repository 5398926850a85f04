#pragma once
#include "base/container/IInitializable.h"
#include "engine/tween/Tweens.h"
#include "game/boosts/BoostPool.h"
#include "game/economy/CashPersistence.h"
#include "game/economy/CurrencyParticleSystemTrigger.h"
#include "game/hud/CountersView.h"
#include "game/hud/HudModel.h"
#include "game/hud/HudView.h"
#include "game/idle/IdleCashPerSecondProvider.h"
#include "game/panels/PanelRequests.h"
#include "game/texts/LocalizationKeys.h"

namespace varnholt {

// Shows the gold in the chest and what comes in by itself. The counter swells when there is more; coins fly
// to it when some was collected.
class HudController final : public IInitializable {
 public:
  struct Surroundings {
    const HudModel& Hud;
    const CashPersistence& Cash;
    const IdleCashPerSecondProvider& IdleCash;
    const BoostPool& Boosts;
    const CurrencyParticleSystemTrigger& Particles;
    const LocalizationKeys& Texts;
    Tweens& Tweening;
    OpenPanelService& Panels;
  };
  HudController(IDisposer& life, HudView& view, CountersView& counters, const Surroundings& around)
      : _life(life), _view(view), _counters(counters), _around(around), _flight(life) {}
  void Initialize() override;

 private:
  void ShowCash(double amount);
  void CountTo(double amount);
  void Swell();
  void PlayFor(CurrencyType currencyType);

  IDisposer& _life;
  HudView& _view;
  CountersView& _counters;
  const Surroundings& _around;
  CustomLifecycle _flight;
  SerialDisposable _swelling, _counting;
  double _shown = 0;  // gold
};

}  // namespace varnholt
