#pragma once
#include <array>
#include <string>

#include "engine/text/Text.h"
#include "game/screen/panels/PanelView.h"

namespace varnholt {

// What an adventure is, in three lines.
class AdventureInfoPanelView final : public PanelView {
 public:
  AdventureInfoPanelView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : PanelView(life, stage, loader, "AdventureInfoPanelView") {}
  AroundPanel Around() const override { return {}; }
  void SetTexts(const std::array<std::string, 3>& texts) {
    Part<Text>("TextSlot1Text").SetText(texts[0]);
    Part<Text>("TextSlot2Text").SetText(texts[1]);
    Part<Text>("TextSlot3Text").SetText(texts[2]);
  }
};

}  // namespace varnholt
