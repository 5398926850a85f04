#pragma once
#include <vector>

#include "engine/render/Sprite.h"

namespace varnholt {

// The pictures that one type of ship consists of, from the water up. Each is there for both facings.
struct ShipSprites {
  struct Layer {
    const Sprite* FaceDown;
    const Sprite* FaceUp;
    bool IsRewardLayer = false;  // what she brings home
  };
  std::vector<Layer> Layers;
  const Layer& Hull() const { return Layers[1]; }  // the first one is her shadow
};

}  // namespace varnholt
