#include "game/battle/battlemap/AfterBattlePanelController.h"

namespace varnholt {

void AfterBattlePanelController::Initialize() {
  _around.Result.BattleResultDto().Subscribe(_life, [this](const BattleResultDto& result) {
    constexpr std::int64_t kLastShip = 1'000;  // milliseconds: the player should see her sink
    _result = result;
    _around.Time.After(_life, kLastShip, [this] { Open(); });
  });
}

void AfterBattlePanelController::InitializeView() {
  _rewards = _around.MakeRewards(View().Rewards());
  _enemies = _around.MakeEnemies(View());
}

void AfterBattlePanelController::Show(IDisposer& open) {
  AfterBattlePanelView& view = View();
  const bool isVictory = _result.BattleResult == BattleResult::Victory;
  view.SetView(_result.BattleResult, _around.Texts);
  view.SetCaptains(_result.Captains);
  for (std::size_t i = 0; i < _result.Captains.size(); ++i) {
    const auto& [before, now] = _around.Captains.GetCaptain(_result.Captains[i]).ExperienceChange().Value();
    view.AnimateCaptainExpText(i, now - before, _around.Texts);
  }

  BattleEnemyCardsViewController::Enemies enemies;
  for (const EnemyShip& ship : _around.Result.Enemies())
    enemies.emplace_back(ship, _result.CombatantStates.at(enemies.size()));
  _enemies->SetupEnemiesCards(enemies);
  _rewards->SetRewards(_around.Result.Rewards());

  _around.Audio.PlaySting(isVictory ? "victory" : "defeat");
  view.OkButton().OnClickAsObservable().First().Subscribe(open, [this] { _around.Launcher.CloseBattle(); });
}

}  // namespace varnholt
