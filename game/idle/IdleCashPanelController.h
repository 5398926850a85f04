#pragma once
#include <algorithm>
#include <optional>

#include "game/economy/CurrencyParticleSystemTrigger.h"
#include "game/fleet/FleetProductionModel.h"
#include "game/idle/IdleCashModel.h"
#include "game/idle/IdleCashPanelView.h"
#include "game/idle/IdleTexts.h"
#include "game/panels/PanelController.h"
#include "game/ships/ShipSpritesConfig.h"

namespace varnholt {

// Welcomes the player back. However the panel is closed, the gold is the player's.
class IdleCashPanelController final : public PanelController<IdleCashPanelView> {
 public:
  struct Surroundings {
    IdleCashModel& Idle;
    const MaxIdleTimeProvider& MaxIdleTime;
    const FleetProductionModel& Fleet;
    const ShipSpritesConfig& Ships;
    CurrencyParticleSystemTrigger& Particles;
    const IdleTexts& Texts;
    Scheduler& Frames;
  };
  IdleCashPanelController(IDisposer& life, const Lazy<IdleCashPanelView>& view,
                          const PanelFramework& framework, const Surroundings& around)
      : PanelController(life, view, framework, PanelOpenStrategy::OpenOnTop), _around(around) {}
  void Initialize() override {
    _around.Idle.TriggerPanelOpen().Subscribe(_life, [this](const IdleCashPanelDto& absence) {
      _absence = absence;
      Welcome();
    });
    constexpr std::int64_t kPause = 300;  // another reward may follow the one that was closed
    _panels.PanelClosed().Subscribe(_life,
                                    [this] { _around.Frames.After(_life, kPause, [this] { Welcome(); }); });
    OnClosed().Subscribe(_life, [this] {
      _around.Idle.GiveIdleCash();
      _around.Particles.TriggerCurrencyParticles(CurrencyType::Gold);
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
    View().ShowShip(_around.Ships.GetShipVisual(absence.BestShipType));
    View().SetCash(IdleTexts::Cash(absence.Cash));
    View().SetTimeAway(_around.Texts.OfflineTime(absence.Seconds));
    // Ships that sail only when they are sent have made one trip, however long the player was away.
    const bool workOn = _around.Fleet.BaseProduction().Value() > 0;
    View().SetShipsWorkOn(workOn);
    if (!workOn) {
      View().SetGoal(_around.Texts.IdleCashPanelGoal(ShipsData::RouteAutomationUnlocksAtLevel));
      return;
    }
    const std::int64_t max = _around.MaxIdleTime.MaxIdleTime().Value();
    View().SetMaxTime(_around.Texts.IdleCashPanelMaxIdleTime(max));
    View().SetRewardedTime(static_cast<float>(absence.RewardSeconds) / static_cast<float>(max),
                           TimeFormatter::ConvertTimeToLongString(absence.RewardSeconds));
  }

  const Surroundings& _around;
  std::optional<IdleCashPanelDto> _absence;  // that the player has not been told of
};

}  // namespace varnholt
