#include "game/battle/battlegrounds/BattleSlotView.h"

#include "game/screen/texts/ZQVColors.h"

namespace varnholt {

void BattleSlotView::SetSlotColor(bool selected, bool shipPresent) {
  constexpr float kFree = 250;  // units
  Part("Plus").SetVisible(!shipPresent);
  if (shipPresent)
    ShowRing(Color::Rgb(0x8CFF6A), BattleShip.Width());
  else
    ShowRing(selected ? ZQVColors::SlotSelected : ZQVColors::SlotEmpty, kFree);
}

void BattleSlotView::SetRaider() {
  Part("Plus").SetVisible(false);
  ShowRing(Color::Rgb(0xFF6A5E), BattleShip.Width());
}

void BattleSlotView::ShowRing(Color color, float width) {
  auto& ring = Part<Picture>("Ring");
  ring.SetColor(color);
  const float scale = width * 1.08f / ring.Shown().size.x;
  Part("Ring").SetScale({scale, scale});
}

}  // namespace varnholt
