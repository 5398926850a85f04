#pragma once
#include <filesystem>
#include <functional>
#include <map>
#include <string>
#include <vector>

#include "engine/render/ISprites.h"

namespace varnholt {

// The pictures that the drawing tool has packed: sprites.csv names them, page0.png, page1.png, … hold them.
class Atlas final : public ISprites {
 public:
  explicit Atlas(const std::filesystem::path& folder);
  const Sprite& Find(std::string_view name) const override;
  bool Has(std::string_view name) const override { return _sprites.contains(name); }
  std::filesystem::path PageFile(std::int32_t page) const;
  std::int32_t PageCount() const { return _pages; }

 private:
  std::filesystem::path _folder;
  std::map<std::string, Sprite, std::less<>> _sprites;
  std::int32_t _pages = 0;
};

}  // namespace varnholt
