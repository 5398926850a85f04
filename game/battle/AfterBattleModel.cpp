/*
 * Settles a battle in two steps: SetResult hands out experience and rewards and saves, and Show
 * later publishes the result to whoever observes it. Show changes nothing but what is seen, so it
 * can wait without holding up the payment.
 */
#include "game/battle/AfterBattleModel.h"

#include <cmath>

namespace varnholt {

// Enemies and rewards are copied before Pay reports the level as finished to the provider. Saving
// comes last, so that the save holds both the experience and the rewards.
void AfterBattleModel::SetResult(const varnholt::BattleResultDto& result) {
  const IBattleProvider& battles = _around.Battles.SelectedBattleProvider();
  const bool isVictory = result.BattleResult == BattleResult::Victory;
  _enemies = battles.GetEnemyShips(result.BattleLevel);
  _rewards = isVictory ? battles.GetReward(result.BattleLevel) : std::vector<RewardItem>();
  GainExperience(result);
  if (isVictory) Pay(result.BattleLevel);
  _around.Saving.SaveAll();
}

void AfterBattleModel::Show(const varnholt::BattleResultDto& result) {
  constexpr std::int64_t kPause = 700;  // milliseconds
  // The result is captured by value, as the caller's object may be gone when the pause ends.
  _around.Time.After(_life, kPause, [this, result] { _shown.OnNext(result); });
}

// Whoever fought learns from all that was sunk, also in defeat.
void AfterBattleModel::GainExperience(const varnholt::BattleResultDto& result) {
  // States are matched to enemies by index, and at() throws if there are fewer states than
  // enemies.
  double sunk = 0;
  for (std::size_t slot = 0; slot < _enemies.size(); ++slot)
    if (result.CombatantStates.at(slot) == CombatantState::Dead)
      sunk += _around.ShipTable.GetBattlePower(_enemies[slot].shipType, _enemies[slot].shipLevel, true);
  // Sinking ships of power 120 and 85 with a factor of 0.1 makes 20.5, rounded down to 20. Each
  // captain gets the full 20; it is not shared out.
  const double experience = std::floor(sunk * _around.Learning.BattlePowerToExperienceConversionFactor);
  for (const std::int32_t captain : result.Captains)
    _around.Captains.GetCaptain(captain).GainExperience(experience);
}

// Nothing is celebrated here, as the result lists it; only chests still show what is in them.
void AfterBattleModel::Pay(std::int32_t level) {
  for (const RewardItem& reward : _rewards) _around.Rewards.ProcessReward(reward, true);
  _around.Diary.LogBattleRewards(_rewards, _around.Mode.SelectedBattleMode().Value(), level,
                                 _around.Config.BattleEnergyCost);
  _around.Battles.SelectedBattleProvider().BattleFinished(level);
}

}  // namespace varnholt
