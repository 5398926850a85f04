#pragma once
#include <string>

#include "engine/text/Text.h"
#include "engine/views/ViewPart.h"

namespace varnholt {

// A counter at the top of the screen.
class ResourcesHudView final : public ViewPart {
 public:
  using ViewPart::ViewPart;
  void SetCashText(const std::string& amount) { Part<Text>("Amount").SetText(amount); }
  void SetMultiplier(double factor, const std::string& text) {
    Part("Multiplier").SetVisible(factor > 1);
    Part<Text>("Multiplier/Text").SetText(text);
  }
  Node& Icon() const { return Part("Icon"); }
};

}  // namespace varnholt
