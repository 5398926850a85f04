#pragma once
#include <string>

#include "engine/text/Text.h"
#include "engine/ui/ProgressBar.h"
#include "engine/views/ViewPart.h"
#include "game/battle/battlegrounds/LostLife.h"

namespace varnholt {

// What is left of one side, and the damage it does.
class BattleFighterHudView final : public ViewPart {
 public:
  BattleFighterHudView(Node& hud, std::string side) : ViewPart(hud), _side(std::move(side)) {
    LostLife::ShowIn(Part(_side + "Life"));
  }
  void SetDps(const std::string& text) { Part<Text>(_side + "Damage").SetText(text); }
  void SetLife(float share, const std::string& text, bool fights) {
    Part<ProgressBar>(_side + "Life").SetValue(share);
    // Before the fight it grows and shrinks with the line-up: nobody has lost anything yet.
    if (!fights) Part<Picture>(_side + "Life/Lost").SetFill(share);
    Part<Text>(_side + "LifeText").SetText(text);
  }

 private:
  const std::string _side;
};

}  // namespace varnholt
