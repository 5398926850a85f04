#include "game/battlegrounds/BattleShipDetailPanelController.h"

#include "engine/text/Letters.h"
#include "game/captains/CaptainAbilityConfig.h"

namespace varnholt {

void BattleShipDetailPanelController::Initialize() {
  _around.Trigger.OpenPanel().Subscribe(_life, [this](const BattleShipDetailPanelDto& ships) {
    _ships = ships;
    Open();
    _ships = {};  // they belong to their battle
  });
}

void BattleShipDetailPanelController::Show(IDisposer&) {
  const auto show = [this](std::vector<BattleShipDetailItemView>& items, const auto& ships) {
    for (BattleShipDetailItemView& item : items) item.SetVisible(false);
    for (const auto& ship : ships) Fill(items.at(static_cast<std::size_t>(ship->Slot() - 1)), *ship);
  };
  show(View().EnemyShipDetailItemViews, _ships.EnemyShips);
  show(View().PlayerShipDetailItemViews, _ships.PlayerShips);
}

void BattleShipDetailPanelController::Fill(BattleShipDetailItemView& item, const CombatantModel& ship) {
  const ShipSprites& sprites = _around.Sprites.GetShipVisual(ship.ShipType());
  const double health = ship.Health().Value();
  item.SetVisible(true);
  item.SetShip(ship.IsEnemy() ? *sprites.Raider : sprites.Hull(false));
  item.SetLevel(_around.Texts.LevelShort(ship.ShipLevel()));
  item.SetIsBoss(ship.IsBoss());
  item.SetAttack(NumberFormatter::MinifyFormat(ship.Damage().Value()));
  item.SetReload(_around.Texts.Seconds(ship.AttackFrequency()));
  item.SetDps(_around.Texts.PerSecond(ship.Dps().Value()));
  item.SetHealth(LocalizationKeys::CeilingMinifiedValue(health));
  // Only on an adventure ships begin with the damage of the last battle.
  const bool isAdventure = _around.Mode.SelectedBattleMode().Value() == BattleMode::Adventure;
  item.SetHealthBar(isAdventure && !ship.IsEnemy(), static_cast<float>(health / ship.FullHealth()));
  ShowCaptain(item, ship);
}

void BattleShipDetailPanelController::ShowCaptain(BattleShipDetailItemView& item,
                                                  const CombatantModel& ship) {
  const auto& captain = ship.CombatantCaptainDto();
  if (!captain) return item.SetAbility(nullptr, {});
  const CaptainsData& data = _around.Captains;
  const CaptainAbilityType type = data.GetAbilityByCaptainId(captain->CaptainId);
  const double value = data.GetAbilityBaseValue(captain->CaptainId, captain->Level) *
                       data.GetAbilityMultiplier(captain->CaptainId, captain->Stars);
  item.SetAbility(&_around.Views.Tools().letters.sprites.Find(CaptainAbilityConfig::GetIcon(type)),
                  _around.Abilities.GetShortDescription(type, value, data.GetDuration(captain->CaptainId)));
}

}  // namespace varnholt
