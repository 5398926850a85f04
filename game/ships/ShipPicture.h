#pragma once
#include <vector>

#include "engine/scene/Node.h"
#include "engine/scene/Picture.h"
#include "game/ships/FacingDirection.h"
#include "game/ships/ShipSprites.h"

namespace varnholt {

// A ship, layer over layer, with her bow pointing anywhere. The node's middle is her own.
class ShipPicture {
 public:
  explicit ShipPicture(Node& node) : _node(node) {}

  void Show(const ShipSprites& ship, FacingDirection facing);
  void Turn(FacingDirection facing);
  void SetRewardsVisible(bool visible);
  void SetColor(Color color);
  Vec2 Size() const;  // of her hull and all that stands on it

 private:
  void Update();

  Node& _node;
  const ShipSprites* _ship = nullptr;
  FacingDirection _facing = FacingDirection::DownLeft;
  bool _rewardsVisible = false;
  Color _color;
  std::vector<Picture*> _layers;
};

}  // namespace varnholt
