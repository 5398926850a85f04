#pragma once
#include <cstdint>

#include "engine/render/Color.h"
#include "engine/render/DrawList.h"
#include "engine/render/Sprite.h"
#include "engine/scene/Component.h"

namespace varnholt {

// How a picture that is only partly filled grows.
enum class FillMethod : std::int32_t {
  Horizontal = 0,
  Vertical = 1,
  Radial = 2
};  // radial: clockwise from the top

// Shows a sprite over its node's whole area. Bordered ones are stretched between their borders.
class Picture final : public Component {
 public:
  explicit Picture(const Sprite& sprite) : _sprite(&sprite) {}
  const Sprite& Shown() const { return *_sprite; }
  void Show(const Sprite& sprite);
  // From now on the node takes size and pivot of whatever is shown: a ship turns around its own middle.
  void FollowSprite();
  Color Tint() const { return _color; }
  void SetColor(Color color);
  void SetBlend(Blend blend);     // Additive glows
  void SetFlipped(bool flipped);  // left and right change places
  // 0..1: what a bar has reached. The rest stays away.
  void SetFill(float fill);
  float Fill() const { return _fill; }
  void SetFillMethod(FillMethod method);

  void OnAdded() override;  // a node without a size takes the sprite's, and its pivot
  void Draw(DrawList& list) override;

 private:
  const Sprite* _sprite;
  Color _color;
  Blend _blend = Blend::Normal;
  FillMethod _method = FillMethod::Horizontal;
  bool _flipped = false, _follows = false;
  float _fill = 1;
};

}  // namespace varnholt
