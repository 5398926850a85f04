#pragma once
#include <vector>

#include "base/container/Factory.h"
#include "game/balance/EnemyShip.h"
#include "game/battle/battlemap/EnemyShipItemView.h"
#include "game/fleet/ShipsData.h"
#include "game/fleet/ships/ShipSpritesConfig.h"
#include "game/screen/texts/LocalizationKeys.h"

namespace varnholt {

// A row of raiders: the cards "Enemy1" to "Enemy5".
class BattleEnemyCardsViewController {
 public:
  using Enemies = std::vector<std::pair<EnemyShip, CombatantState>>;
  using Factory = varnholt::Factory<BattleEnemyCardsViewController(const ViewPart& row)>;
  BattleEnemyCardsViewController(const ViewPart& row, const ShipSpritesConfig& shipSprites,
                                 const ShipsData& shipTable, const LocalizationKeys& terms)
      : _shipSprites(shipSprites), _shipTable(shipTable), _terms(terms) {
    for (const char* card : {"Enemy1", "Enemy2", "Enemy3", "Enemy4", "Enemy5"})
      _cards.emplace_back(*row.Root().Find(card));
  }

  void ShowStats() {
    for (EnemyShipItemView& card : _cards) card.ShowStats();
  }
  void SetupEnemiesCards(const Enemies& enemies) {
    for (std::size_t i = 0; i < _cards.size(); ++i) {
      EnemyShipItemView& card = _cards[i];
      card.SetVisible(i < enemies.size());
      if (i >= enemies.size()) continue;
      const auto& [ship, state] = enemies[i];
      card.SetShip(*_shipSprites.GetShipVisual(ship.shipType).Raider);
      card.SetStats(_terms.DpsValue(_shipTable.GetDps(ship.shipType, ship.shipLevel, true)),
                    LocalizationKeys::HealthValue(_shipTable.GetHealth(ship.shipType, ship.shipLevel, true)));
      card.SetLevel(_terms.LevelShort(ship.shipLevel));
      card.SetCombatantState(state);
      card.SetIsBoss(ship.isBoss);
    }
  }

 private:
  const ShipSpritesConfig& _shipSprites;
  const ShipsData& _shipTable;
  const LocalizationKeys& _terms;
  std::vector<EnemyShipItemView> _cards;
};

}  // namespace varnholt
