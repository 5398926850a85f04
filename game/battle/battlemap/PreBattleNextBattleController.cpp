#include "game/battle/battlemap/PreBattleNextBattleController.h"

#include "base/reactive/Merge.h"
#include "game/battle/battlemap/PreBattlePanelView.h"

namespace varnholt {

PreBattleNextBattleController::PreBattleNextBattleController(PreBattleNextBattleView& view, IDisposer& life,
                                                             const Surroundings& around)
    : _view(view),
      _around(around),
      _rewards(around.MakeRewards(view.Rewards())),
      _enemies(around.MakeEnemies(view)) {
  _enemies->ShowStats();
  view.FightButton().OnClickAsObservable().Subscribe(life, [this] { EnterBattle(); });
  view.FightButton().OnClickNonInteractableAsObservable().Subscribe(life,
                                                                    [this] { NotEnoughEnergyFeedback(); });
  Merge(view.BlackBackgroundButton().OnClickAsObservable(),
        view.CloseBattleDetailsButton().OnClickAsObservable())
      .Subscribe(life, [this] { CloseIfOpen(); });
  around.PreBattle.CanStart().Subscribe(life, [this](bool can) { SetFightButton(can); });
  around.LevelDetails.SetPreBattlePanelVisible().Subscribe(life, [this](bool open) {
    if (open) SetNextBattle();
    Slide(open);
  });
  const auto& panels = around.Panels.OpenPanelViews();
  Merge(panels.ObserveAdd(), panels.ObserveRemove()).Subscribe(life, [this, &panels] {
    const bool isMapOnTop = panels.Count() > 0 && dynamic_cast<const PreBattlePanelView*>(panels.Peek());
    if (_opens && !isMapOnTop) _around.LevelDetails.SetPreBattlePanelVisible().OnNext(false);
  });
  if (around.BattleGuide.IsActive())
    around.Arrows(view.TutorialArrowPosition(), around.BattleGuide.EnterBattleButtonArrow(), life);
}

void PreBattleNextBattleController::Slide(bool open) {
  _opens = open;
  _view.SetFightDetailsVisible(open, [this, open] {
    _isOpen = open;
    _around.Hud.Rebuild();
  });
  _around.Hud.Rebuild();
}

void PreBattleNextBattleController::CloseIfOpen() {
  if (_isOpen) ToggleFightDetails();
}

// Whoever left the last battle before he had chosen what to take along does so now.
void PreBattleNextBattleController::EnterBattle() {
  if (_around.Mode.SelectedBattleMode().Value() == BattleMode::Adventure && _around.Adventure.OwesFind())
    _around.FindChoice.OpenSelection([this] { OpenBattleGrounds(); });
  else
    OpenBattleGrounds();
}

void PreBattleNextBattleController::OpenBattleGrounds() {
  _around.Launcher.Launch();
  _around.LevelDetails.SetPreBattlePanelVisible().OnNext(false);
}

void PreBattleNextBattleController::SetNextBattle() {
  BattleEnemyCardsViewController::Enemies enemies;
  for (const EnemyShip& ship : _around.PreBattle.Enemies()) enemies.emplace_back(ship, CombatantState::Alive);
  _enemies->SetupEnemiesCards(enemies);
  _rewards->SetRewards(_around.PreBattle.Rewards());
  _view.SetCurrentLevel(_around.Texts.Level(_around.PreBattle.SelectedLevel()));
  SetFightButton(_around.PreBattle.CanStart().Value());
}

void PreBattleNextBattleController::SetFightButton(bool canFight) {
  std::string cost = std::to_string(_around.PreBattle.EnergyCost());
  if (!canFight) cost = Colorize(cost, ZQVColors::TooDear);
  _view.FightButton().SetInteractable(canFight);
  _view.SetFightButtonText(_around.PreBattle.IsReplaying() ? _around.Texts.ReplayBattle(cost)
                                                           : _around.Texts.EnterBattle(cost));
}

void PreBattleNextBattleController::NotEnoughEnergyFeedback() {
  _around.Confirmations.ShowConfirmationPanel(
      _around.Texts.NotEnoughEnergyGoToShop(), _around.Texts.Get("GoToShop"),
      [this] { _around.Shop.OpenShopSubject().OnNext(ShopCategoryType::Energy); });
}

}  // namespace varnholt
