/*
 * Draws a ship as a stack of pictures, one child node for each layer. The setters store what they
 * are given and leave the drawing to Update, which does nothing until Show has supplied a ship.
 */
#include "game/ships/ShipPicture.h"

namespace varnholt {

void ShipPicture::Show(const ShipSprites& ship, FacingDirection facing) {
  _ship = &ship;
  _facing = facing;
  // Pictures are added here and not taken away: a ship of five layers after one of three adds two,
  // and going back to three makes Update hide the last two.
  for (std::size_t i = _layers.size(); i < ship.Layers.size(); ++i) {
    _layers.push_back(&_node.AddChild("").Add<Picture>(*ship.Layers[i].FaceDown));
    _layers.back()->FollowSprite();
  }
  Update();
}

void ShipPicture::Turn(FacingDirection facing) {
  _facing = facing;
  Update();
}
void ShipPicture::SetRewardsVisible(bool visible) {
  _rewardsVisible = visible;
  Update();
}
void ShipPicture::SetColor(Color color) {
  _color = color;
  Update();
}

Vec2 ShipPicture::Size() const { return _ship ? _ship->Hull().FaceDown->size : Vec2{}; }

void ShipPicture::Update() {
  if (!_ship) return;
  _node.SetScale({IsMirrored(_facing) ? -1.f : 1.f, 1});
  for (std::size_t i = 0; i < _layers.size(); ++i) {
    const bool used = i < _ship->Layers.size();
    _layers[i]->Owner().SetVisible(used && (_rewardsVisible || !_ship->Layers[i].IsRewardLayer));
    if (!used) continue;
    const ShipSprites::Layer& layer = _ship->Layers[i];
    _layers[i]->Show(FacesUp(_facing) ? *layer.FaceUp : *layer.FaceDown);
    _layers[i]->SetColor(_color);
  }
}

}  // namespace varnholt
