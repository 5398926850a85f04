#pragma once
#include <filesystem>
#include <map>
#include <string>
#include <vector>

#include "engine/render/ISprites.h"

namespace varnholt {

// The pictures that the drawing tool has packed: sprites.csv names them, page0.png, page1.png, … hold them.
class Atlas final : public ISprites {
 public:
  Atlas() = default;  // an empty one
  explicit Atlas(const std::filesystem::path& folder);
  const Sprite& Find(std::string_view name) const override;
  bool Has(std::string_view name) const override { return _sprites.contains(name); }
  const std::vector<std::filesystem::path>& Pages() const { return _pages; }

 private:
  std::map<std::string, Sprite, std::less<>> _sprites;
  std::vector<std::filesystem::path> _pages;
};

}  // namespace varnholt
