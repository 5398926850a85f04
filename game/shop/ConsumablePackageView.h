#pragma once
#include <string>

#include "engine/render/ISprites.h"
#include "engine/scene/Picture.h"
#include "engine/text/Text.h"
#include "engine/ui/ReactiveButton.h"
#include "engine/views/Styles.h"
#include "engine/views/View.h"

namespace varnholt {

// Something on a shelf: how much, its picture, and its price, in gems or in money.
class ConsumablePackageView final : public View {
 public:
  ConsumablePackageView(const ViewLoader& loader, Node& shelf, const std::string& color,
                        const std::string& layout = "ConsumablePackageView")
      : View(loader, layout, shelf), _sprites(loader.Tools().sprites) {
    Part<Picture>("Ground").SetColor(*loader.Tools().styles.FindColor(color));
  }

  void SetHeaderText(const std::string& text) { Part<Text>("HeaderText").SetText(text); }
  void SetIcon(const std::string& sprite) {
    auto& icon = Part<Picture>("Icon");
    icon.FollowSprite();
    icon.Show(_sprites.Find(sprite));
  }
  void SetPrice(const std::string& text) { Part<Text>("Price").SetText(text); }
  void SetInteractable(bool interactable) { Part<ReactiveButton>("Button").SetInteractable(interactable); }
  const IReadOnlyButton& Button() const { return Part<ReactiveButton>("Button"); }

 private:
  const ISprites& _sprites;
};

}  // namespace varnholt
