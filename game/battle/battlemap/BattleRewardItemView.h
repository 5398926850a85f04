#pragma once
#include <string>

#include "engine/text/Text.h"
#include "engine/views/View.h"
#include "game/battle/battlemap/ShowWithin.h"

namespace varnholt {

// One thing that a victory brings.
class BattleRewardItemView final : public View {
 public:
  BattleRewardItemView(const ViewLoader& loader, Node& parent) : View(loader, "BattleReward", parent) {}
  void SetReward(const Sprite& picture, const std::string& description) {
    ShowWithin(Part("Icon"), picture, {150, 108});
    Part<Text>("Description").SetText(description);
  }
};

}  // namespace varnholt
