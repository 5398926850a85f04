#pragma once
#include "game/fleet/captains/CaptainTexts.h"
#include "game/fleet/ships/ShipSpritesConfig.h"
#include "game/rewards/IRewardOverlayTrigger.h"
#include "game/rewards/RewardOverlayConfig.h"
#include "game/rewards/RewardOverlayPanelView.h"
#include "game/screen/panels/PanelController.h"
#include "game/screen/panels/PanelQueue.h"

namespace varnholt {

// Shows each reward until it is tapped away.
class RewardOverlayPanelController final : public PanelController<RewardOverlayPanelView> {
 public:
  RewardOverlayPanelController(IDisposer& life, const Lazy<RewardOverlayPanelView>& view,
                               const PanelFramework& framework, const IRewardOverlayTrigger& celebration,
                               PanelQueue& queue, const ShipSpritesConfig& shipSprites,
                               const ViewLoader& loader, const CaptainTexts& texts)
      : PanelController(life, view, framework, PanelOpenStrategy::OpenOnTop),
        _celebration(celebration),
        _queue(queue),
        _shipSprites(shipSprites),
        _tools(loader.Tools()),
        _texts(texts) {}
  void Initialize() override;
  const RewardOverlayDto& Reward() const { return _reward; }  // that is shown

 private:
  void Show(IDisposer& open) override;
  void ShowContent(const RewardOverlayItemConfig& look);
  void ShowCaptain(const CaptainRewardOverlayDto& captain, Node& stage);
  void ShowCaptain(const CaptainRankRewardOverlayDto& captain, Node& stage);

  const IRewardOverlayTrigger& _celebration;
  PanelQueue& _queue;
  const ShipSpritesConfig& _shipSprites;
  const Toolkit& _tools;
  const CaptainTexts& _texts;
  RewardOverlayDto _reward;
};

}  // namespace varnholt
