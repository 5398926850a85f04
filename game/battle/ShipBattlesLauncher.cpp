#include "game/battle/ShipBattlesLauncher.h"

#include "game/battle/BattleModel.h"
#include "game/battle/BattleShipSelectionModel.h"
#include "game/battle/IBattleScreen.h"

namespace varnholt {
namespace {

// In this order they come to life: the player's ships, as they stood the last time, then the enemies, then
// what shows them.
class ShipBattleContextInstaller {
 public:
  explicit ShipBattleContextInstaller(IBattleScreen* screen) : _screen(screen) {}
  void Install(Context& battle) {
    battle.Single<Fight>();
    battle.Makes<PlayerShipBattleModel>();
    battle.Single<BattleShipSelectionModel>();
    battle.Single<BattleShipCombatantsPool>();
    battle.Single<BattleModel>().AtOnce();
    if (_screen) _screen->Install(battle);
  }

 private:
  IBattleScreen* const _screen;
};

}  // namespace

void ShipBattlesLauncher::Launch() {
  if (IsInBattle()) throw std::logic_error("Battle already launched.");
  _battle = _contexts.Create<ShipBattleContextInstaller>(_life, _battles.SelectedBattleProvider());
  _places.SwitchTo(SceneLocation::BattleGrounds);
}

void ShipBattlesLauncher::CloseBattle() {
  _places.SwitchTo(SceneLocation::PreBattle);
  if (_battle) std::exchange(_battle, {})->Dispose();
}

}  // namespace varnholt
