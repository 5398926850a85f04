#include "game/rewards/RewardOverlayPanelController.h"

#include <stdexcept>

#include "game/ships/ShipVisualUiView.h"

namespace varnholt {

void RewardOverlayPanelController::Initialize() {
  _rewards.ShowOverlay().Subscribe(_life, [this](const RewardOverlayDto& reward) {
    _queue.Add([this, reward] {
      _reward = reward;
      Open();
    });
  });
}

void RewardOverlayPanelController::Show(IDisposer& open) {
  constexpr std::int64_t kDelayToClose = 700;  // milliseconds: nobody taps it away unseen
  View().Reset();
  View().SetTitle(_reward.HeaderText);
  View().SetDescription(_reward.DescriptionText);
  View().SetTapToText(_reward.TapToText.empty() ? _texts.Get("TapToContinue") : _reward.TapToText);
  ShowContent();
  View().Celebrate();
  _scheduler.After(open, kDelayToClose, [this, &open] {
    View().TapToClose().OnClickAsObservable().Subscribe(open, [this] { Close(); });
  });
}

void RewardOverlayPanelController::ShowContent() {
  const auto* const sprite = std::get_if<std::string>(&_reward.RewardOverlayContent);
  switch (_reward.RewardType) {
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
      if (const auto* const shipType = std::get_if<std::int32_t>(&_reward.RewardOverlayContent))
        ShipVisualUiView(*blueprint.Find("Ship")).SetShipSpriteVisual(_ships.GetShipVisual(*shipType));
      break;
    }
    default:
      throw std::out_of_range("RewardType not implemented");
  }
}

}  // namespace varnholt
