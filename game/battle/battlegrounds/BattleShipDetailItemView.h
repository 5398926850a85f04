#pragma once
#include <string>

#include "engine/scene/Picture.h"
#include "engine/text/Text.h"
#include "engine/ui/ProgressBar.h"
#include "engine/ui/ReactiveButton.h"
#include "engine/views/ViewPart.h"
#include "game/fleet/ships/ShipVisualUiView.h"

namespace varnholt {

// What a ship can do in this battle.
class BattleShipDetailItemView final : public ViewPart {
 public:
  explicit BattleShipDetailItemView(Node& item) : ViewPart(item), _ship(Part("Ship")) {}

  void SetShip(const ShipSprites& ship, std::int32_t level) {
    Part("Raider").SetVisible(false);
    _ship.SetShipSpriteVisual(ship);
    _ship.SetLevel(level);
  }
  void SetRaider(const Sprite& ship) {
    const Vec2 room = Part("Ship").Size();
    Part("Ship").SetVisible(false);
    const float scale = std::min(room.x / ship.size.x, room.y / ship.size.y);
    Part<Picture>("Raider").Show(ship);
    Part("Raider").SetSize(ship.size);
    Part("Raider").SetScale({scale, scale});
  }
  void SetLevel(const std::string& text) {
    Part("Level").SetVisible(!text.empty());
    Part<Text>("LevelText").SetText(text);
  }
  void SetIsBoss(bool isBoss) { Part("BossTag").SetVisible(isBoss); }
  void SetAttack(const std::string& text) { Part<Text>("AttackValue").SetText(text); }
  void SetReload(const std::string& text) { Part<Text>("ReloadValue").SetText(text); }
  void SetDps(const std::string& text) { Part<Text>("DpsValue").SetText(text); }
  void SetHealth(const std::string& text) { Part<Text>("HealthValue").SetText(text); }
  void SetHealthBar(bool visible, float share) {
    Part("Health").SetVisible(visible);
    Part<ProgressBar>("Health").SetValue(share);
  }
  // The captain at her helm, who is also the way to another one.
  IButton& SwapButton() const { return Part<ReactiveButton>("SwapButton"); }
  void SetSomebodyHired(bool hired) {
    SwapButton().SetInteractable(hired);
    Part("NoCaptain").SetAlpha(hired ? 1 : 0.5f);
  }
  void SetSwapButtonVisible(bool visible) { Part("SwapButton").SetVisible(visible); }
  void SetCaptain(const Sprite* ability, const std::string& description) {  // null: there is none
    Part("HasCaptain").SetVisible(ability);
    Part("NoCaptain").SetVisible(!ability);
    if (!ability) return;
    Part<Picture>("Ability").Show(*ability);
    Part<Text>("AbilityDescription").SetText(description);
  }

 private:
  ShipVisualUiView _ship;
};

}  // namespace varnholt
