#pragma once
#include "game/panels/PanelController.h"
#include "game/panels/PanelQueue.h"
#include "game/rewards/IRewardOverlayTrigger.h"
#include "game/rewards/RewardOverlayPanelView.h"
#include "game/ships/ShipSpritesConfig.h"
#include "game/texts/LocalizationKeys.h"

namespace varnholt {

// Shows each reward until it is tapped away.
class RewardOverlayPanelController final : public PanelController<RewardOverlayPanelView> {
 public:
  RewardOverlayPanelController(IDisposer& life, const Lazy<RewardOverlayPanelView>& view,
                               const PanelFramework& framework, const IRewardOverlayTrigger& rewards,
                               PanelQueue& queue, const ShipSpritesConfig& ships, Scheduler& scheduler,
                               const LocalizationKeys& texts)
      : PanelController(life, view, framework, PanelOpenStrategy::OpenOnTop),
        _rewards(rewards),
        _queue(queue),
        _ships(ships),
        _scheduler(scheduler),
        _texts(texts) {}
  void Initialize() override;

 private:
  void Show(IDisposer& open) override;
  void ShowContent();

  const IRewardOverlayTrigger& _rewards;
  PanelQueue& _queue;
  const ShipSpritesConfig& _ships;
  Scheduler& _scheduler;
  const LocalizationKeys& _texts;
  RewardOverlayDto _reward;  // that is shown
};

}  // namespace varnholt
