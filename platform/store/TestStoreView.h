#pragma once
#include <algorithm>

#include "engine/render/ISprites.h"
#include "engine/scene/Picture.h"
#include "engine/scene/Stage.h"
#include "engine/text/Text.h"
#include "engine/ui/ReactiveButton.h"
#include "engine/views/View.h"

namespace varnholt {

// The store's own question, over everything else.
class TestStoreView final : public View {
 public:
  TestStoreView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : View(loader, "TestStoreView", stage.AddCanvas(life, "TestStore", SortingLayer::Overlay, 2000).Root()),
        _sprites(loader.Tools().sprites) {
    SetVisible(false);
  }

  const IReadOnlyButton& BuyButton() const { return Part<ReactiveButton>("BuyButton"); }
  const IReadOnlyButton& CancelButton() const { return Part<ReactiveButton>("CancelButton"); }
  const IReadOnlyButton& DeclineButton() const { return Part<ReactiveButton>("DeclineButton"); }

  void SetProduct(const std::string& name, const std::string& storeId, const std::string& sprite) {
    Part<Text>("ProductTitle").SetText(name);
    Part<Text>("Product").SetText(storeId);
    const Sprite& picture = _sprites.Find(sprite);
    const Vec2 room{390, 300};
    const float scale = std::min({1.f, room.x / picture.size.x, room.y / picture.size.y});
    Part("ProductPicture").SetSize({picture.size.x * scale, picture.size.y * scale});
    Part<Picture>("ProductPicture").Show(picture);
  }
  void SetPrice(const std::string& text) { Part<Text>("Price").SetText(text); }

 private:
  const ISprites& _sprites;
};

}  // namespace varnholt
