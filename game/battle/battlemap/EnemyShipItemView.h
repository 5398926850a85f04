#pragma once
#include <string>

#include "engine/text/Text.h"
#include "engine/views/ViewPart.h"
#include "game/battle/battlemap/ShowWithin.h"
#include "game/battle/combat/CombatantState.h"

namespace varnholt {

// The card of a raider.
class EnemyShipItemView final : public ViewPart {
 public:
  explicit EnemyShipItemView(Node& card) : ViewPart(card) {}

  void SetShip(const Sprite& raider) { ShowWithin(Part("Ship"), raider, {138, 132}); }
  // Without a text the sea fills the whole card, down to its rounded corners.
  void SetLevel(const std::string& text) {
    constexpr float kAboveFoot = 150, kWhole = 178;
    Part("Named").SetVisible(!text.empty());
    Part("Nameless").SetVisible(text.empty());
    Part("Window").SetSize({Part("Window").Size().x, text.empty() ? kWhole : kAboveFoot});
    Part<Text>("LevelText").SetText(text);
  }
  void SetStats(const std::string& damage, const std::string& health) {
    Part<Text>("Damage").SetText(damage);
    Part<Text>("Health").SetText(health);
  }
  void ShowStats() { Part("Stats").SetVisible(true); }
  void SetIsBoss(bool isBoss) { Part("BossTag").SetVisible(isBoss); }
  void SetCombatantState(CombatantState state) {
    const bool isDead = state == CombatantState::Dead;
    for (const char* part : {"Water", "Dead"}) Part(part).SetVisible(isDead);
    Part("Ship").SetRotation(isDead ? -32 : 0);
  }
};

}  // namespace varnholt
