#include "game/battle/battlemap/AfterBattlePanelController.h"

#include "game/balance/RewardType.h"

namespace varnholt {

void AfterBattlePanelController::Initialize() {
  _around.AfterBattle.BattleResultDto().Subscribe(_life, [this](const BattleResultDto& result) {
    constexpr std::int64_t kLastShip = 1'000;  // milliseconds: the player should see her sink
    _result = result;
    _around.Time.After(_life, kLastShip, [this] { Open(); });
  });
}

void AfterBattlePanelController::InitializeView() {
  _rewards = _around.MakeRewards(View().Rewards());
  _enemies = _around.MakeEnemies(View());
  for (CaptainPortraitView& view : View().Captains()) {
    Card& card = _captains.emplace_back(Card{{_life, _around.Captains}, {}});
    card.controller = _around.Portraits(card.captain, view);
  }
}

void AfterBattlePanelController::Show(IDisposer& open) {
  AfterBattlePanelView& view = View();
  const bool isVictory = _result.BattleResult == BattleResult::Victory;
  view.SetView(_result.BattleResult, _around.Texts);
  ShowCaptains();

  BattleEnemyCardsViewController::Enemies enemies;
  for (const EnemyShip& ship : _around.AfterBattle.Enemies())
    enemies.emplace_back(ship, _result.CombatantStates.at(enemies.size()));
  _enemies->SetupEnemiesCards(enemies);
  _rewards->SetRewards(_around.AfterBattle.Rewards());

  _around.Audio.PlaySting(isVictory ? "victory" : "defeat");
  view.OkButton().OnClickAsObservable().First().Subscribe(open, [this] { Leave(); });
}

// The captains got their experience when the fight ended; here the player sees it.
void AfterBattlePanelController::ShowCaptains() {
  View().SetCaptains(_result.Captains.size());
  auto card = _captains.begin();
  for (std::size_t i = 0; i < _result.Captains.size(); ++i, ++card) {
    card->captain.SelectCaptain(_result.Captains[i]);
    const auto& [before, now] = card->captain.SelectedCaptainModel().Value()->ExperienceChange().Value();
    View().AnimateCaptainExpText(i, now - before, _around.Texts);
    card->captain.TriggerExperienceGainAnimation();
  }
}

// Once the map can be seen and all chests are open, the rest flies to its counters.
void AfterBattlePanelController::Leave() {
  _around.Launcher.CloseBattle();
  _around.Queue.Add([this, rewards = _around.AfterBattle.Rewards()] {
    for (const RewardItem& reward : rewards)
      if (reward.RewardType == RewardType::SoftCurrency)
        _around.Particles.TriggerCurrencyParticles(CurrencyType::Gold);
      else if (reward.RewardType == RewardType::CaptainCash)
        _around.Particles.TriggerCurrencyParticles(CurrencyType::CaptainCash);
  });
}

}  // namespace varnholt
