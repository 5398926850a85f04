#pragma once
#include <string>

#include "engine/text/Text.h"
#include "engine/ui/ReactiveButton.h"
#include "engine/views/ViewPart.h"

namespace varnholt {

// A level on the map.
class BattleShipLevelBlockView final : public ViewPart {
 public:
  explicit BattleShipLevelBlockView(Node& level) : ViewPart(level) {}

  const IReadOnlyButton& OpenButton() const { return *Root().Get<ReactiveButton>(); }
  Node& TutorialArrowPosition() const { return Part("TutorialArrow"); }
  void SetViewState(bool isNextLevel, bool isComplete);
  void SetBoss(bool isBoss);
  void DisplayBlueprint(bool hasBlueprint) { Part("Blueprint").SetVisible(hasBlueprint); }
  void SetLevel(const std::string& text) { Part<Text>("Title").SetText(text); }
};

}  // namespace varnholt
