#pragma once
#include <array>

#include "engine/scene/Picture.h"
#include "engine/text/Text.h"
#include "engine/ui/ReactiveButton.h"
#include "engine/views/ViewPart.h"

namespace varnholt {

// By how much the whole fleet earns more, and how long that lasts. Its disc takes another colour the more it
// is.
class BoostsBubbleView final : public ViewPart {
 public:
  using ViewPart::ViewPart;

  void SetText(const std::string& text) { Part<Text>("Amount").SetText(text); }
  void SetMultiplier(double factor) { Part<Picture>("Disc").SetColor(GetMultiplierColor(factor)); }
  const IReadOnlyButton& BubbleButton() const { return Part<ReactiveButton>("BubbleButton"); }

 private:
  static Color GetMultiplierColor(double factor) {
    struct BoostColorMapping {
      double Multiplier;
      Color Shade;
    };
    static constexpr std::array kColors{
        BoostColorMapping{1, Color::Rgb(0x9DB2CC)}, BoostColorMapping{2, Color::Rgb(0xFF9429)},
        BoostColorMapping{4, Color::Rgb(0xF4534A)}, BoostColorMapping{8, Color::Rgb(0xB15CF0)}};
    Color shade = kColors.front().Shade;
    for (const BoostColorMapping& mapping : kColors)
      if (mapping.Multiplier <= factor) shade = mapping.Shade;
    return shade;
  }
};

}  // namespace varnholt
