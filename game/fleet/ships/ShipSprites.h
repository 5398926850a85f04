#pragma once
#include <array>
#include <cstddef>

#include "engine/render/Sprite.h"

namespace varnholt {

// What a ship's picture consists of, from the water up.
enum class ShipLayer : std::size_t { Glow, Shadow, Hull, Trim, Flag, Cargo, Count };

// All pictures of one type of ship. Each layer is drawn for both facings.
struct ShipSprites {
  struct Facings {
    const Sprite *Down = nullptr, *Up = nullptr;
  };
  std::array<Facings, static_cast<std::size_t>(ShipLayer::Count)> Layers;
  const Sprite* Raider = nullptr;  // as enemies sail her, towards the player
  const Sprite& Hull(bool up) const {
    const Facings& hull = Layers[static_cast<std::size_t>(ShipLayer::Hull)];
    return up ? *hull.Up : *hull.Down;
  }
};

}  // namespace varnholt
