#include "game/rewards/RewardOverlayPanelController.h"

#include "base/reactive/Scheduler.h"
#include "engine/render/ISprites.h"
#include "game/fleet/ships/ShipVisualUiView.h"
#include "game/rewards/CaptainRankUpRewardView.h"
#include "game/rewards/CaptainUnlockRewardView.h"
#include "game/rewards/RewardOverlayBuildingTransitionAnimation.h"

namespace varnholt {

void RewardOverlayPanelController::Initialize() {
  _celebration.ShowOverlay().Subscribe(_life, [this](const RewardOverlayDto& reward) {
    _queue.Add([this, reward] {
      _reward = reward;
      Open();
    });
  });
}

void RewardOverlayPanelController::Show(IDisposer& open) {
  constexpr std::int64_t kDelayToClose = 700;  // milliseconds: nobody taps it away unseen
  const RewardOverlayItemConfig& look = GetRewardOverlayConfig(_reward.RewardType);
  Node& stage = View().SetStage(look.Stage);
  View().SetTitle(_reward.HeaderText);
  View().SetDescription(_reward.DescriptionText);
  View().SetTapToText(_reward.TapToText.empty() ? _texts.Get("TapToContinue") : _reward.TapToText);
  if (const auto* const captain = std::get_if<CaptainRewardOverlayDto>(&_reward.RewardOverlayContent))
    ShowCaptain(*captain, stage);
  else if (const auto* const risen = std::get_if<CaptainRankRewardOverlayDto>(&_reward.RewardOverlayContent))
    ShowCaptain(*risen, stage);
  else
    ShowContent(look);
  View().Celebrate(look.Sting);
  _tools.time.After(open, kDelayToClose, [this, &open] {
    View().TapToClose().OnClickAsObservable().Subscribe(open, [this] { Close(); });
  });
}

void RewardOverlayPanelController::ShowContent(const RewardOverlayItemConfig& look) {
  const ISprites& sprites = _tools.sprites;
  const auto* const sprite = std::get_if<std::string>(&_reward.RewardOverlayContent);
  const auto* const shipType = std::get_if<std::int32_t>(&_reward.RewardOverlayContent);
  if (*look.After) {
    RewardOverlayBuildingTransitionAnimation(View().SetCustomTemplate("RewardBuilding"))
        .Play(sprites.Find(look.Before), sprites.Find(look.After), _tools.tweening);
  } else if (*look.Template) {
    const Node& shown = View().SetCustomTemplate(look.Template);
    Node *const ship = shown.Find("Ship"), *const portrait = shown.Find("Portrait");
    if (ship && shipType) ShipVisualUiView(*ship).SetShipSpriteVisual(_shipSprites.GetShipVisual(*shipType));
    if (portrait && sprite) portrait->Get<Picture>()->Show(sprites.Find(*sprite));
  } else if (*look.Sprite || sprite) {
    View().SetItemSprite(*look.Sprite ? look.Sprite : *sprite);
  }
  if (look.Unlocks) View().UnlockAnimation();
}

void RewardOverlayPanelController::ShowCaptain(const CaptainRewardOverlayDto& captain, Node& stage) {
  CaptainUnlockRewardView view(stage, _tools.sprites);
  view.Show(captain);
  view.SetCaptainAbilityDescription(captain.AbilityDescription);
  view.Animate(_tools.tweening);
}

void RewardOverlayPanelController::ShowCaptain(const CaptainRankRewardOverlayDto& captain, Node& stage) {
  CaptainRankUpRewardView view(stage, _tools.sprites);
  view.Show(captain);
  view.AnimateRankUp(_tools, {captain.PreviousStars, captain.PreviousAbilityDescription},
                     {captain.CurrentStars, captain.CurrentAbilityDescription},
                     _texts.MaxLevelIncreasedFromXToY({captain.PreviousMaxLevel, captain.CurrentMaxLevel}));
}

}  // namespace varnholt
