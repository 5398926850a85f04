#include "game/battle/battlegrounds/BattleAbilityButtonController.h"

#include <stdexcept>

#include "engine/render/ISprites.h"
#include "game/fleet/captains/CaptainAbilityConfig.h"

namespace varnholt {

BattleAbilityButtonController::BattleAbilityButtonController(BattleAbilityButtonView& view,
                                                             CombatantModel& ship, IDisposer& life,
                                                             const ViewLoader& loader) {
  const BattleAbilityModel* const ability = ship.BattleAbilityModel();
  if (!ability)
    throw std::logic_error("BattleAbilityButtonController was created for a Ship without Captain");
  const CaptainAbilityType type = ability->AbilityType();
  view.Face.Show(ship.CombatantCaptainDto()->CaptainId);
  view.SetAbility(loader.Tools().sprites.Find(CaptainAbilityConfig::GetIcon(type)),
                  CaptainAbilityConfig::GetBackgroundGlowColor(type));
  view.SetTimerVisible(false);
  view.SetIsUsed(false);
  view.SetVisible(true);
  view.Button().OnClickAsObservable().Subscribe(life, [&ship] { ship.TriggerAbility(); });
  ability->CanActivate().Subscribe(life, [&view](bool can) { view.SetReady(can); });
  ship.State().Subscribe(life,
                         [&view](CombatantState state) { view.SetIsDead(state == CombatantState::Dead); });
  if (ability->IsDurationBased())
    ability->WasActivated().IfTrue().First().Subscribe(life, [&view, &life, ability] {
      view.SetTimerVisible(true);
      ability->Progress()
          .SkipWhile([](float progress) { return progress >= 1; })
          .Subscribe(life, [&view](float progress) { view.SetTimerProgress(progress); });
    });
  else
    ability->WasActivated().Subscribe(life, [&view](bool used) { view.SetIsUsed(used); });
}

}  // namespace varnholt
