#include "game/battle/battlegrounds/BattleUiController.h"

#include <algorithm>

#include "base/reactive/Timing.h"

namespace varnholt {

void BattleUiController::Initialize() {
  SendHomeWhoHasNoShips();
  _around.Audio.Prepare({"ability", "cannon1", "cannon2", "cannon3", "curse", "defeat", "fight", "fire",
                         "heal", "hit", "shield", "sinking", "splash", "victory"});
  _around.Battle.BattleFinished().Subscribe(_life, [this] { _around.Audio.PlayMusic("map"); });
  _view.CloseButton().OnClickAsObservable().Subscribe(_life, [this] { _around.Launcher.CloseBattle(); });
  _view.FightButton().OnClickAsObservable().First().Subscribe(_life, [this] { StartBattle(); });
  _view.FightButton().OnClickNonInteractableAsObservable().Subscribe(
      _life, [this] { _around.Banners.ShowBanner(_around.Terms.Get("YouNeedToSelectAShipFirst")); });
  _view.DetailButton().OnClickAsObservable().Subscribe(_life, [this] {
    _around.BattleDetails.OpenPanel().OnNext(
        {_around.Combatants.PlayerShips(), _around.Combatants.EnemyCombatants()});
  });
  _around.Battle.ShipBattlePossibleOutcome().Subscribe(
      _life, [this](BattleShipPossibleOutcome outcome) { _view.SetPossibleOutcome(outcome); });
  if (_around.Mode.SelectedBattleMode().Value() == BattleMode::Adventure)
    KeepWith(_life, _around.MakeCollectibles(_view.Collectibles));
  if (_around.BattleGuide.IsActive())
    _around.Arrows(_view.TutorialArrowPosition(), _around.BattleGuide.FightButtonArrow(), _life);
}

void BattleUiController::StartBattle() {
  constexpr float kSeconds = 1;
  _around.Battle.StartBattle();
  _view.HideShipSelection();
  _around.Camera.TweenTo(_around.Location.CameraCenterBattleStart(),
                         _around.Camera.ZoomFor(_around.Location.ZoomBattleStart()), kSeconds,
                         Ease::InOutSine, false);
  _around.Audio.PlaySting("fight");
  _around.Audio.PlayMusic("battle");
  if (_around.BattleGuide.IsActive()) _around.BattleGuide.SetBattleTutorialComplete();
}

// An adventure on which all ships have sunk is over for today.
void BattleUiController::SendHomeWhoHasNoShips() {
  const auto hasSunk = [this](const auto& ship) {
    return _around.AdventureFleet.IsCombatantDead(ship->Id());
  };
  if (_around.Mode.SelectedBattleMode().Value() != BattleMode::Adventure ||
      !std::ranges::all_of(_around.Fleet.ShipPool(), hasSunk))
    return;
  const auto arrival = _around.Places.Current()
                           .Where([](SceneLocation place) { return place == SceneLocation::BattleGrounds; })
                           .First();
  DelayFrames(_around.Time, arrival, 1).Subscribe(_life, [this] {
    _around.Confirmations.ShowConfirmationPanel(_around.Terms.Get("AllShipsAreDead"),
                                                _around.Terms.Get("BackToMap"),
                                                [this] { _around.Launcher.CloseBattle(); });
  });
}

}  // namespace varnholt
