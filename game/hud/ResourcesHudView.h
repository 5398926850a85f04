#pragma once
#include <string>

#include "engine/text/Text.h"
#include "engine/ui/ReactiveButton.h"
#include "engine/views/ViewPart.h"

namespace varnholt {

// A counter at the top of the screen.
class ResourcesHudView final : public ViewPart {
 public:
  using ViewPart::ViewPart;
  void SetCashText(const std::string& amount) { Part<Text>("Amount").SetText(amount); }
  Node& Icon() const { return Part("Icon"); }
  // Shown as a "+", but a tap anywhere on the counter will do.
  const IReadOnlyButton& GoToShopButton() const { return Part<ReactiveButton>("GoToShopButton"); }
  void SetGoToShopButtonVisible(bool visible) { Part("GoToShopButton").SetVisible(visible); }
};

}  // namespace varnholt
