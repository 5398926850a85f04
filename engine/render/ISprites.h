#pragma once
#include <string_view>

#include "engine/render/Sprite.h"

namespace varnholt {

// All pictures by name. Pages are numbered; a sprite lives as long as the process.
class ISprites {
 public:
  virtual ~ISprites() = default;
  // Throws when there is none of that name.
  virtual const Sprite& Find(std::string_view name) const = 0;
  virtual bool Has(std::string_view name) const = 0;
};

}  // namespace varnholt
