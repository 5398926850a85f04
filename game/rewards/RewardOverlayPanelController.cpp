#include "game/rewards/RewardOverlayPanelController.h"

#include <stdexcept>

#include "game/ships/ShipVisualUiView.h"

namespace varnholt {

void RewardOverlayPanelController::DisplayReward(const RewardOverlayDto& reward) {
  _current.Reset();
  View().Reset();
  View().SetTitle(reward.HeaderText);
  View().SetDescription(reward.DescriptionText);
  View().SetTapToText(reward.TapToText.empty() ? _texts.Get("TapToContinue") : reward.TapToText);
  ShowContent(reward);
  Open();
  View().Celebrate();
  _scheduler.After(_current, kDelayToClose, [this] {
    View().TapToClose().OnClickAsObservable().First().Subscribe(_current, [this] { Close(); });
  });
}

void RewardOverlayPanelController::ShowContent(const RewardOverlayDto& reward) {
  const auto* const sprite = std::get_if<std::string>(&reward.RewardOverlayContent);
  switch (reward.RewardType) {
    case RewardOverlayType::SimpleReward:
      View().SetItemSprite(sprite ? *sprite : "");
      break;
    case RewardOverlayType::SimpleUnlockReward:
      View().SetItemSprite(sprite ? *sprite : "");
      View().UnlockAnimation();
      break;
    case RewardOverlayType::AutomationEnabled:
      View().SetCustomTemplate("RewardAutomation");
      break;
    case RewardOverlayType::BlueprintUnlocked: {
      const Node& blueprint = View().SetCustomTemplate("RewardBlueprint");
      if (const auto* const shipType = std::get_if<std::int32_t>(&reward.RewardOverlayContent))
        ShipVisualUiView(*blueprint.Find("Ship")).SetShipSpriteVisual(_ships.GetShipVisual(*shipType));
      break;
    }
    default:
      throw std::out_of_range("RewardType not implemented");
  }
}

}  // namespace varnholt
