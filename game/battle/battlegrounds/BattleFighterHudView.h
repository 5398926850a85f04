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
  void SetLife(float share, const std::string& text) {
    Part<ProgressBar>(_side + "Life").SetValue(share);
    Part<Text>(_side + "LifeText").SetText(text);
  }

 private:
  const std::string _side;
};

}  // namespace varnholt
