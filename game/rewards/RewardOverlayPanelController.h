#pragma once
#include "base/reactive/CustomLifecycle.h"
#include "game/panels/PanelController.h"
#include "game/rewards/RewardOverlayModel.h"
#include "game/rewards/RewardOverlayPanelView.h"
#include "game/ships/ShipSpritesConfig.h"
#include "game/texts/LocalizationKeys.h"

namespace varnholt {

// Shows each reward until it is tapped away.
class RewardOverlayPanelController final : public PanelController<RewardOverlayPanelView> {
 public:
  RewardOverlayPanelController(IDisposer& life, const Lazy<RewardOverlayPanelView>& view,
                               const PanelFramework& framework, const RewardOverlayModel& model,
                               const ShipSpritesConfig& ships, Scheduler& scheduler,
                               const LocalizationKeys& texts)
      : PanelController(life, view, framework, PanelOpenStrategy::OpenOnTop),
        _model(model),
        _ships(ships),
        _scheduler(scheduler),
        _texts(texts),
        _current(life) {}
  void Initialize() override {
    _model.ShowOverlay().Subscribe(_life, [this](const RewardOverlayDto& reward) { DisplayReward(reward); });
  }

 private:
  static constexpr std::int64_t kDelayToClose = 700;  // milliseconds: nobody taps it away unseen

  void InitializeView() override {}
  void DisplayReward(const RewardOverlayDto& reward);
  void ShowContent(const RewardOverlayDto& reward);

  const RewardOverlayModel& _model;
  const ShipSpritesConfig& _ships;
  Scheduler& _scheduler;
  const LocalizationKeys& _texts;
  CustomLifecycle _current;
};

}  // namespace varnholt
