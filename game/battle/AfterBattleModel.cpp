#include "game/battle/AfterBattleModel.h"

#include <cmath>

namespace varnholt {

void AfterBattleModel::SetResult(const varnholt::BattleResultDto& result) {
  const bool isVictory = result.BattleResult == BattleResult::Victory;
  _level = result.BattleLevel;
  _rewards =
      isVictory ? _around.Battles.SelectedBattleProvider().GetReward(_level) : std::vector<RewardItem>();
  _isOwed = isVictory;
  GainExperience(result);
  if (_isOwed && _around.Mode.SelectedBattleMode().Value() == BattleMode::Saga) Pay();
  _around.Saving.SaveAll();
  constexpr std::int64_t kPause = 700;  // milliseconds
  _around.Time.After(_life, kPause, [this, result] { _shown.OnNext(result); });
}

// Whoever fought learns from all that was sunk, also in defeat.
void AfterBattleModel::GainExperience(const varnholt::BattleResultDto& result) {
  const auto& enemies = _around.Battles.SelectedBattleProvider().GetEnemyShips(result.BattleLevel);
  double sunk = 0;
  for (std::size_t slot = 0; slot < enemies.size(); ++slot)
    if (result.CombatantStates.at(slot) == CombatantState::Dead)
      sunk += _around.Ships.GetBattlePower(enemies[slot].shipType, enemies[slot].shipLevel, true);
  const double experience = std::floor(sunk * _around.Learning.BattlePowerToExperienceConversionFactor);
  for (const std::int32_t captain : result.Captains)
    _around.Captains.GetCaptain(captain).GainExperience(experience);
}

void AfterBattleModel::Collect() {
  if (_isOwed) Pay();
}

void AfterBattleModel::Pay() {
  _isOwed = false;
  for (const RewardItem& reward : _rewards) _around.Rewards.ProcessReward(reward, false);
  _around.Diary.LogBattleRewards(_rewards, _around.Mode.SelectedBattleMode().Value(), _level,
                                 _around.Config.BattleEnergyCost);
  _around.Battles.SelectedBattleProvider().BattleFinished(_level);
}

}  // namespace varnholt
