#pragma once
#include <array>

#include "engine/scene/Node.h"
#include "engine/scene/Picture.h"
#include "game/fleet/ships/ShipDress.h"
#include "game/fleet/ships/ShipSprites.h"
#include "game/island/FacingDirection.h"

namespace varnholt {

// A ship, layer over layer, with her bow pointing anywhere. The node's own place is the middle of her keel.
class ShipPicture {
 public:
  explicit ShipPicture(Node& node) : _node(node) {}

  void Show(const ShipSprites& ship);
  void Turn(FacingDirection facing);
  void SetLevel(std::int32_t level);
  void SetCargoVisible(bool visible) { SetCargo(visible ? 1.f : 0.f); }
  void SetCargo(float alpha);
  void SetColor(Color color);  // of all of her
  // The light around her; at first there is none.
  void SetGlow(Color color);

 private:
  void Update();

  Node& _node;
  const ShipSprites* _ship = nullptr;
  FacingDirection _facing = FacingDirection::DownLeft;
  ShipDress _dress;
  float _cargo = 0;
  Color _color, _glow{0, 0, 0, 0};
  std::array<Picture*, static_cast<std::size_t>(ShipLayer::Count)> _layers{};
};

}  // namespace varnholt
