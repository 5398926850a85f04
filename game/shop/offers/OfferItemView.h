#pragma once
#include "engine/render/ISprites.h"
#include "engine/text/Text.h"
#include "engine/ui/FitInto.h"
#include "engine/views/Styles.h"
#include "engine/views/View.h"

namespace varnholt {

// One thing in a package: how much of it, and what.
class OfferItemView final : public View {
 public:
  OfferItemView(const ViewLoader& loader, Node& package, const std::string& color)
      : View(loader, "OfferItemView", package), _sprites(loader.Tools().sprites) {
    Part<Picture>("Tile/Ground").SetColor(*loader.Tools().styles.FindColor(color));
  }
  void SetItemSprite(const std::string& sprite) {
    constexpr float kRoom = 150;
    FitInto(Part<Picture>("ItemImage"), _sprites.Find(sprite), kRoom);
  }
  void SetTopText(const std::string& text) { Part<Text>("TopText").SetText(text); }
  void SetBottomText(const std::string& text) { Part<Text>("BottomText").SetText(text); }

 private:
  const ISprites& _sprites;
};

}  // namespace varnholt
