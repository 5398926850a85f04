/*
 * Runs a battle from the payment of energy to the handing over of its result, and forecasts its
 * outcome from both sides' life and damage. StartBattle deducts, saves and starts the fight; when
 * the fight finishes, EndBattle records it, stores the ships' health and passes the result to
 * AfterBattleModel.
 */
#include "game/battle/BattleModel.h"

#include <cmath>
#include <stdexcept>

#include "base/reactive/Merge.h"

namespace varnholt {

BattleModel::BattleModel(IDisposer& life, const Surroundings& around)
    : _life(life),
      _around(around),
      _possibleOutcome(
          ToProperty(Merge(PlayerLife(), PlayerDps(), EnemyLife(), EnemyDps()).Select([this](double) {
            return PossibleOutcome();
          }),
                     life)) {}

BattleShipPossibleOutcome BattleModel::PossibleOutcome() const {
  if (_around.Combatants.PlayerCombatants().empty()) return BattleShipPossibleOutcome::NoBattle;
  // How long each side would last. Where neither does any damage it counts as a win.
  const double player = PlayerLife().Value() / EnemyDps().Value();
  const double enemy = EnemyLife().Value() / PlayerDps().Value();
  // Player life 1000 against 50 damage per second lasts 20 seconds, enemy life 900 against 40
  // lasts 22.5. The ratio is about 0.89, within 0.15 of 1, so Neutral; at 15 seconds it would be
  // 0.67 and Loose. If neither side does damage the ratio is not a number, both comparisons fail
  // and Win remains.
  if (std::abs(1 - player / enemy) < 0.15) return BattleShipPossibleOutcome::Neutral;
  return player < enemy ? BattleShipPossibleOutcome::Loose : BattleShipPossibleOutcome::Win;
}

void BattleModel::StartBattle() {
  // Checked before anything is changed, so a refused start leaves no trace.
  if (!_around.Energy.CanBuy(_around.Config.BattleEnergyCost))
    throw std::logic_error("Starting a fight without energy");
  _around.Energy.Deduct(_around.Config.BattleEnergyCost);
  // Whoever leaves the game during a fight has lost it: the energy is spent, and in the adventure the ships
  // keep their damage.
  _around.Saving.OnBeforeSaving().Subscribe(_life, [this] {
    if (!_around.Fight.IsOver()) _around.Combatants.PersistHealth();
  });
  // Saves after the deduction, so the spent energy is on record before the first shot.
  _around.Saving.SaveAll();
  // Subscribed before Start, so that the end can't be missed, and First lets EndBattle run once
  // only.
  BattleFinished().First().Subscribe(_life, [this] { EndBattle(); });
  _around.Fight.Start();
}

void BattleModel::EndBattle() {
  const BattleResultDto result = Result();
  const bool isAdventure = _around.Mode.SelectedBattleMode().Value() == BattleMode::Adventure;
  // Both this and the analytics compare with the current level, so they must come before
  // SetResult, which reports a victory to the provider.
  const bool isReplay = !isAdventure && Level() < _around.Levels.CurrentLevel().Value();
  _around.Analytics.LogBattleFought(result.BattleLevel, result.BattleResult);
  if (isReplay) _around.Statistics.IncrementBattlesReplayed();
  _around.Statistics.IncrementBattlesFought();
  _around.Combatants.PersistHealth();  // first, as what the player finds next may mend them
  _around.AfterBattle.SetResult(result);
  // A find that is owed comes first, and the result is shown from the callback. That runs after
  // this method has returned, hence the copy of the result.
  if (isAdventure && _around.Adventure.OwesFind())
    _around.FindChoice.OpenSelection([&after = _around.AfterBattle, result] { after.Show(result); });
  else
    _around.AfterBattle.Show(result);
}

BattleResultDto BattleModel::Result() const {
  BattleResultDto result;
  result.BattleLevel = Level();
  // Only the enemy's life decides: if both sides are at zero it is a Victory.
  result.BattleResult = EnemyLife().Value() <= 0 ? BattleResult::Victory : BattleResult::Defeat;
  for (const auto& ship : _around.Combatants.EnemyCombatants())
    result.CombatantStates.push_back(ship->State().Value());
  // Ships without a captain are skipped, so Captains can be shorter than the list of ships and its
  // positions don't match theirs.
  for (const auto& ship : _around.Combatants.PlayerCombatants())
    if (ship->CombatantCaptainDto()) result.Captains.push_back(ship->CombatantCaptainDto()->CaptainId);
  return result;
}

}  // namespace varnholt
