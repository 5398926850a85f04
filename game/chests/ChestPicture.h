#pragma once
#include <cstdint>

#include "engine/render/ISprites.h"
#include "engine/scene/Node.h"
#include "engine/tween/Tweens.h"

namespace varnholt {

// A chest whose lid can fly open. Its layers are the parts of the layout ChestPicture.
class ChestPicture {
 public:
  ChestPicture(Node& chest, const ISprites& sprites);

  void Show(std::int32_t chestId);  // closed
  void Open(Tweens& tweens, IDisposer& life);
  void Empty() { _parts.SetVisible(false); }

 private:
  const ISprites& _sprites;
  Node &_chest, &_openLid, &_closedLid, &_parts;
};

}  // namespace varnholt
