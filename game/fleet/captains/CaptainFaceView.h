#pragma once
#include <cstdint>

#include "engine/scene/Picture.h"
#include "engine/views/ViewPart.h"

namespace varnholt {

class ISprites;

// A captain's face on a small tile, which has the colour that suits the hair: the layout CaptainFace.
class CaptainFaceView final : public ViewPart {
 public:
  CaptainFaceView(Node& face, const ISprites& sprites) : ViewPart(face), _sprites(sprites) {}
  void Show(std::int32_t captainId);

 private:
  const ISprites& _sprites;
};

}  // namespace varnholt
