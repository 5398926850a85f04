#include "game/battle/battlemap/BattleBuildingController.h"

namespace varnholt {

void BattleBuildingController::Initialize() {
  _around.BattleUnlock.IsUnlocked().Subscribe(_life, [this](bool unlocked) { _view.SetUnlocked(unlocked); });
  _around.BattleUnlock.IsBuilt().Subscribe(_life, [this](bool built) { _view.SetBuilt(built); });
  CombineUsingAnd(_around.BattleUnlock.IsUnlocked(), _around.BattleUnlock.IsBuilt().Negate())
      .Subscribe(_life, [this](bool show) { _view.SetShowBuildButton(show); });
  OpenTheWays();
  ShowEnergy();
  LeadThere();
}

void BattleBuildingController::OpenTheWays() {
  const IButton& building = _view.EnterBattleButton();
  building.OnClickAsObservable().Subscribe(_life, [this] { Enter(); });
  building.OnClickNonInteractableAsObservable().Subscribe(_life, [this] { SayWhatUnlocks(); });
  _view.BuildButton().OnClickAsObservable().Subscribe(_life, [this] { Enter(); });
  _around.Ways.Open(_life, BottomHudContext::Battles,
                    {.IsUnlocked = _around.BattleUnlock.IsBuilt(),
                     .OnTap = [this] { Enter(); },
                     .OnLockedTap =
                         [this] {
                           if (!_around.BattleUnlock.IsUnlocked().Value()) return SayWhatUnlocks();
                           _around.Panels.CloseAllPanels();  // they would hide it
                           _around.Camera.LookAt(_view.TutorialArrowTransform());
                         }});
}

void BattleBuildingController::ShowEnergy() {
  CombineLatest(_around.Energy.Amount(), _around.EnergyGrowth.MaxEnergy(),
                _around.EnergyGrowth.SecondsTillNextRecharge().StartWith(0),  // none while it is full
                [](double energy, bool isFull, std::int64_t seconds) {
                  const std::string amount = NumberFormatter::MinifyFormat(energy);
                  return isFull ? amount
                                : amount + " (" + TimeFormatter::ConvertTimeToLongString(seconds) + ")";
                })
      .DistinctUntilChanged()
      .Subscribe(_life, [this](const std::string& text) { _view.SetEnergyText(text); });
}

void BattleBuildingController::LeadThere() {
  _around.BattleGuide.ShowRewardOverlay().Subscribe(_life, [this] {
    _around.Celebration.ShowOverlay().OnNext({.RewardType = RewardOverlayType::ShipBattlesEnabled,
                                              .HeaderText = _around.Terms.Get("ShipBattlesEnabledHeader"),
                                              .DescriptionText = _around.Terms.Get("ShipBattlesEnabled")});
  });
  _around.BattleGuide.FocusTutorialArrowOnBuilding().Subscribe(
      _life, [this] { _around.Camera.LookAt(_view.TutorialArrowTransform()); });
  if (_around.BattleGuide.IsActive())
    _around.Arrows(_view.TutorialArrowTransform(), _around.BattleGuide.BuildingTutorialActive(), _life);
}

}  // namespace varnholt
