#pragma once
#include <algorithm>
#include <optional>

#include "game/economy/CurrencyParticleSystemTrigger.h"
#include "game/idle/IdleCashModel.h"
#include "game/idle/IdleCashPanelView.h"
#include "game/idle/IdleTexts.h"
#include "game/panels/PanelController.h"
#include "game/ships/ShipSpritesConfig.h"

namespace varnholt {

// Welcomes the player back. However the panel is closed, the gold is the player's.
class IdleCashPanelController final : public PanelController<IdleCashPanelView> {
 public:
  IdleCashPanelController(IDisposer& life, const Lazy<IdleCashPanelView>& view,
                          const PanelFramework& framework, IdleCashModel& idle,
                          const ShipSpritesConfig& ships, CurrencyParticleSystemTrigger& particles,
                          const IdleTexts& texts, Scheduler& scheduler)
      : PanelController(life, view, framework, PanelOpenStrategy::OpenOnTop),
        _panels(framework.Panels),
        _scheduler(scheduler),
        _idle(idle),
        _ships(ships),
        _particles(particles),
        _texts(texts) {}
  void Initialize() override {
    _idle.TriggerPanelOpen().Subscribe(_life, [this](const IdleCashPanelDto& absence) {
      _absence = absence;
      Welcome();
    });
    constexpr std::int64_t kPause = 300;  // another reward may follow the one that was closed
    _panels.PanelClosed().Subscribe(_life,
                                    [this] { _scheduler.After(_life, kPause, [this] { Welcome(); }); });
    OnClosed().Subscribe(_life, [this] {
      _idle.GiveIdleCash();
      _particles.TriggerCurrencyParticles(CurrencyType::Gold);
    });
  }

 private:
  void InitializeView() override {
    View().Collect().OnClickAsObservable().Subscribe(_life, [this] { Close(); });
  }

  // Rewards that are being celebrated come first.
  void Welcome() {
    const auto celebrates = [this](const PanelView* panel) {
      return panel != &View() && panel->HoldsRewardsBack();
    };
    if (!_absence || std::ranges::any_of(_panels.OpenPanelViews(), celebrates)) return;
    Show(*_absence);
    _absence.reset();
    Open();
  }

  void Show(const IdleCashPanelDto& absence) {
    constexpr std::int64_t max = IdleCashModel::kMaxIdleTime;
    View().ShowShip(_ships.GetShipVisual(absence.BestShipType));
    View().SetCash(IdleTexts::Cash(absence.Cash));
    View().SetTimeAway(_texts.OfflineTime(absence.Seconds));
    View().SetMaxTime(_texts.IdleCashPanelMaxIdleTime(max));
    View().SetRewardedTime(static_cast<float>(absence.RewardSeconds) / static_cast<float>(max),
                           TimeFormatter::ConvertTimeToLongString(absence.RewardSeconds));
  }

  PanelManagementService& _panels;
  Scheduler& _scheduler;
  IdleCashModel& _idle;
  const ShipSpritesConfig& _ships;
  CurrencyParticleSystemTrigger& _particles;
  const IdleTexts& _texts;
  std::optional<IdleCashPanelDto> _absence;  // that the player has not been told of
};

}  // namespace varnholt
