#pragma once
#include <cstdint>

#include "engine/scene/Picture.h"
#include "engine/ui/ReactiveButton.h"
#include "engine/views/ViewPart.h"
#include "game/battle/battlegrounds/BattleShipView.h"

namespace varnholt {

// A place in the line of battle, with the ship that lies there. Before the fight a ring shows it.
class BattleSlotView final : public ViewPart {
 public:
  BattleSlotView(Node& place, std::int32_t number, BattleShipView& ship)
      : ViewPart(place), SlotNumber(number), BattleShip(ship) {
    SetSlotEmpty(true);
  }

  const IReadOnlyButton& SlotButton() const { return Part<ReactiveButton>("SlotButton"); }
  const IReadOnlyButton& ShipButton() const { return Part<ReactiveButton>("ShipButton"); }
  void SetSlotEmpty(bool empty) {
    Part("ShipButton").SetVisible(!empty);
    if (empty) BattleShip.ClearVisual();
  }
  void SetSlotGridVisible(bool visible) { Part("Berth").SetVisible(visible); }
  // The ring is as wide as the ship, and red below enemies.
  void SetSlotColor(bool selected, bool shipPresent);
  void SetRaider();

  const std::int32_t SlotNumber;  // 1 to 5
  BattleShipView& BattleShip;

 private:
  void ShowRing(Color color, float width);
};

}  // namespace varnholt
