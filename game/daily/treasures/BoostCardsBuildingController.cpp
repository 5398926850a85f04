#include "game/daily/treasures/BoostCardsBuildingController.h"

namespace varnholt {

void BoostCardsBuildingController::Initialize() {
  const BoostCardsUnlockModel& unlock = _around.TreasuryUnlock;
  for (const IButton* button : {&_view.OpenBoostCardsBuildingButton(), &_view.BuildButton()})
    button->OnClickAsObservable().Subscribe(_life, [this] { Enter(); });
  _view.OpenBoostCardsBuildingButton().OnClickNonInteractableAsObservable().Subscribe(_life, [this] {
    _around.Banners.ShowBanner(_around.Texts.DockUnlockCondition(_around.TreasuryUnlock.UnlockCondition()));
  });
  _view.BuildButton().OnClickNonInteractableAsObservable().Subscribe(
      _life, [this] { _around.Banners.ShowBanner(_around.Texts.Get("NotEnoughGold")); });
  unlock.IsUnlocked().Subscribe(_life, [this](bool unlocked) { _view.SetUnlocked(unlocked); });
  unlock.IsBuilt().Subscribe(_life, [this](bool built) { _view.SetBuilt(built); });
  CombineUsingAnd(unlock.IsUnlocked(), unlock.IsBuilt().Negate()).Subscribe(_life, [this](bool show) {
    _view.ShowBuildButton(show);
  });
  unlock.CanBuild().Subscribe(_life, [this](bool can) {
    _view.BuildButton().SetInteractable(can);
    _view.SetCostText(BoostTexts::CashCost(_around.Config.BuildingCost, can));
  });
}

void BoostCardsBuildingController::Enter() {
  BoostCardsUnlockModel& unlock = _around.TreasuryUnlock;
  const bool isNew = !unlock.IsBuilt().Value();
  if (isNew && !unlock.CanBuild().Value()) return;
  if (isNew) unlock.Build();
  _around.OpenPanels.OpenPanel<BoostCardsPanelView>();
  if (isNew)
    _around.Celebration.ShowOverlay().OnNext(
        {.RewardType = RewardOverlayType::BoostCardsUnlocked,
         .HeaderText = _around.Texts.Get("BoostCardsUnlockedRewardHeader"),
         .DescriptionText = _around.Texts.Get("BoostCardsUnlockedRewardDescription")});
}

}  // namespace varnholt
