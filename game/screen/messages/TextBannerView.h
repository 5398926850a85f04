#pragma once
#include <string>

#include "engine/scene/Stage.h"
#include "engine/text/Text.h"
#include "engine/views/View.h"

namespace varnholt {

// The board that a short word stands on, over the panels.
class TextBannerView final : public View {
 public:
  TextBannerView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : View(loader, "TextBannerView", stage.AddCanvas(life, "Banner", SortingLayer::Overlay, 1).Root()) {}
  Node& PanelTransform() const { return Part("Panel"); }
  void SetText(const std::string& text) {
    auto& shown = Part<Text>("Panel/Text");
    shown.SetText(text);
    PanelTransform().SetSize(shown.PreferredSize() + Vec2{130, 42});
  }
};

}  // namespace varnholt
