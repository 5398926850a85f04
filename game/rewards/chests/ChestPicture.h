#pragma once
#include <cstdint>

#include "engine/render/ISprites.h"
#include "engine/tween/Tweens.h"
#include "engine/views/ViewPart.h"

namespace varnholt {

// A chest whose lid can fly open.
class ChestPicture final : public ViewPart {
 public:
  ChestPicture(Node& chest, const ISprites& sprites);

  void Show(std::int32_t chestId);  // closed
  void ShowOpen(std::int32_t chestId);
  void Open(Tweens& tweens, IDisposer& life);
  void Empty() { _parts.SetVisible(false); }

 private:
  const ISprites& _sprites;
  Node &_openLid, &_closedLid, &_parts;
};

}  // namespace varnholt
