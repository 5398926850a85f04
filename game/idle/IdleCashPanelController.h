#pragma once
#include "game/economy/CurrencyParticleSystemTrigger.h"
#include "game/idle/IdleCashModel.h"
#include "game/idle/IdleCashPanelView.h"
#include "game/panels/PanelController.h"
#include "game/ships/ShipSpritesConfig.h"
#include "game/texts/LocalizationKeys.h"

namespace varnholt {

// Welcomes the player back. However the panel is closed, the gold is the player's.
class IdleCashPanelController final : public PanelController<IdleCashPanelView> {
 public:
  IdleCashPanelController(IDisposer& life, const Lazy<IdleCashPanelView>& view,
                          const PanelFramework& framework, IdleCashModel& idle,
                          const ShipSpritesConfig& ships, CurrencyParticleSystemTrigger& particles,
                          const LocalizationKeys& texts)
      : PanelController(life, view, framework, PanelOpenStrategy::OpenOnTop),

        _idle(idle),
        _ships(ships),
        _particles(particles),
        _texts(texts) {}
  void Initialize() override {
    _idle.TriggerPanelOpen().Subscribe(_life, [this](const IdleCashPanelDto& absence) {
      Show(absence);
      Open();
    });
    OnClosed().Subscribe(_life, [this] {
      _idle.GiveIdleCash();
      _particles.TriggerCurrencyParticles(CurrencyType::Gold);
    });
  }

 private:
  void InitializeView() override {
    View().Collect().OnClickAsObservable().Subscribe(_life, [this] { Close(); });
  }

  void Show(const IdleCashPanelDto& absence) {
    constexpr std::int64_t max = IdleCashModel::kMaxIdleTime;
    View().ShowShip(_ships.GetShipVisual(absence.BestShipType));
    View().SetCash(LocalizationKeys::Cash(absence.Cash));
    View().SetTimeAway(_texts.OfflineTime(absence.Seconds));
    View().SetMaxTime(_texts.IdleCashPanelMaxIdleTime(max));
    View().SetRewardedTime(static_cast<float>(absence.RewardSeconds) / static_cast<float>(max),
                           TimeFormatter::ConvertTimeToLongString(absence.RewardSeconds));
  }

  IdleCashModel& _idle;
  const ShipSpritesConfig& _ships;
  CurrencyParticleSystemTrigger& _particles;
  const LocalizationKeys& _texts;
};

}  // namespace varnholt
