#pragma once
#include "game/battle/BattleModel.h"
#include "game/battle/battlegrounds/BattleAbilityButtonController.h"
#include "game/battle/battlegrounds/BattleUiView.h"

namespace varnholt {

// While the fleets fight, each captain who can act has a button below her or his ship.
class BattleAbilityUiController final : public IInitializable {
 public:
  BattleAbilityUiController(IDisposer& life, BattleUiView& view, const BattleModel& battle,
                            const BattleShipCombatantsPool& combatants,
                            const BattleAbilityButtonController::Factory& makeButton)
      : _life(life), _view(view), _battle(battle), _combatants(combatants), _makeButton(makeButton) {}

  void Initialize() override {
    _battle.BattleStarted().Subscribe(_life, [this] {
      for (const auto& ship : _combatants.PlayerCombatants())
        if (ship->AbilityButtonUsage())
          _buttons.push_back(
              _makeButton(_view.AbilityButtons[static_cast<std::size_t>(ship->Slot() - 1)], *ship));
    });
    _battle.BattleFinished().Subscribe(_life, [this] {
      for (const BattleAbilityButtonView& button : _view.AbilityButtons) button.Root().SetVisible(false);
    });
  }

 private:
  IDisposer& _life;
  BattleUiView& _view;
  const BattleModel& _battle;
  const BattleShipCombatantsPool& _combatants;
  const BattleAbilityButtonController::Factory& _makeButton;
  std::vector<std::shared_ptr<BattleAbilityButtonController>> _buttons;
};

}  // namespace varnholt
