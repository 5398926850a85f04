#pragma once
#include <string>

#include "engine/text/Text.h"
#include "engine/views/ViewPart.h"

namespace varnholt {

// A row of finds, and a line about one of them.
class AdventureCollectiblesOverviewView final : public ViewPart {
 public:
  using ViewPart::ViewPart;

  Node& Content() const { return Part("Content"); }
  void ShowDescription(const std::string& text) {
    Part("Description").SetVisible(true);
    Part<Text>("Description/Text").SetText(text);
  }
  void HideDescription() { Part("Description").SetVisible(false); }
};

}  // namespace varnholt
