#pragma once
#include <string>

#include "engine/scene/Picture.h"
#include "engine/text/Letters.h"
#include "engine/text/Text.h"
#include "engine/ui/ReactiveButton.h"
#include "engine/views/Styles.h"
#include "engine/views/View.h"

namespace varnholt {

// Something on a shelf of the shop: how much, its picture, and its price.
class PackageView : public View {
 public:
  void SetHeaderText(const std::string& text) { Part<Text>("HeaderText").SetText(text); }
  void SetIcon(const std::string& sprite) {
    Part<Picture>("Icon").Show(_loader.Tools().letters.sprites.Find(sprite));
  }
  void SetPrice(const std::string& text) { Part<Text>("Price").SetText(text); }
  IButton& Button() const { return Part<ReactiveButton>("Button"); }

 protected:
  PackageView(const ViewLoader& loader, const std::string& layout, Node& shelf, const std::string& color)
      : View(loader, layout, shelf), _loader(loader) {
    Part<Picture>("Ground").SetColor(*loader.Tools().styles.FindColor(color));
  }

 private:
  const ViewLoader& _loader;
};

// For money
class IapPackageView final : public PackageView {
 public:
  IapPackageView(const ViewLoader& loader, Node& shelf, const std::string& color)
      : PackageView(loader, "IapPackageView", shelf, color) {}
};

// For gems
class ConsumablePackageView final : public PackageView {
 public:
  ConsumablePackageView(const ViewLoader& loader, Node& shelf, const std::string& color)
      : PackageView(loader, "ConsumablePackageView", shelf, color) {}
};

}  // namespace varnholt
