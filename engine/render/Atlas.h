#pragma once
#include <filesystem>
#include <map>
#include <string>
#include <vector>

#include "engine/render/ISprites.h"

namespace varnholt {

// The pictures that the drawing tool has packed. sprites.json names them and the pages they lie on:
//
//   {"pages": ["page0.png"],
//    "sprites": {"skiff_down": {"page": 0, "x": 2, "y": 2, "w": 180, "h": 140,
//                               "scale": 1.5, "pivot": [0.5, 0.2], "border": [8, 8, 8, 8]}}}
//
// The place is in pixels from the page's top left corner, `scale` is how many of them make a unit. The border
// is in units: left, bottom, right, top.
class Atlas final : public ISprites {
 public:
  Atlas() = default;  // an empty one
  explicit Atlas(const std::filesystem::path& folder);
  const Sprite& Find(std::string_view name) const override;
  bool Has(std::string_view name) const override { return _sprites.contains(name); }
  struct Page {
    std::filesystem::path file;
    float scale = 0;  // pixels in a unit, of its sharpest picture
  };
  const std::vector<Page>& Pages() const { return _pages; }

 private:
  std::map<std::string, Sprite, std::less<>> _sprites;
  std::vector<Page> _pages;
};

}  // namespace varnholt
