#include "game/island/DockView.h"

#include <algorithm>

#include "engine/scene/Particles.h"

namespace varnholt {

DockView::DockView(Node& dock, Node& pier)
    : ViewPart(dock),
      _pier(pier),
      _way{&Part("Way1")},
      _buy(Part<ReactiveButton>("BuyButton")),
      _ship(Part<ReactiveButton>("ShipButton")),
      _belowShip(Part("ShipPlate").Position()) {
  while (const Node* next = dock.Find("Way" + std::to_string(_way.size() + 1))) _way.push_back(next);
}

std::vector<Vec2> DockView::DockWayPoint() const {
  std::vector<Vec2> way;
  for (const Node* node : _way) way.push_back(Place(*node));
  return way;
}

void DockView::PlayBuilt(Tweens& tweens) {
  Part<Particles>("Dust").Burst();
  tweens.Play(_pier.Life())->Append(0.4f, PunchScale(_pier, {0.12f, 0.12f}, 1));
}

void DockView::SetPrice(const std::string& price, bool canBuy) {
  Write("BuyButton/Price", price);
  _buy.SetInteractable(canBuy);
  Part("BuyButton/Shine").SetVisible(canBuy);
}

void DockView::PlayShine(Tweens& tweens, IDisposer& owner) {
  Node& ray = Part("BuyButton/Shine/Ray");
  tweens.Play(owner)
      ->Append(0.7f,
               Count(-215, 215,
                     [&ray](float x) {
                       ray.SetPosition({x, 0});
                     }),
               Ease::InOutSine)
      .Wait(1.8f)
      .Repeat();
}

void DockView::SetHasShip(bool has) {
  _ship.SetInteractable(has);
  Part("ShipPlate").SetPosition(has ? _belowShip : Part("ShipPosition").Position());
}

void DockView::SetActiveRouteVisible(bool visible) {
  Part("ShipButton/ActiveRoute").SetVisible(visible);
  // The text has the plate for itself while there is nothing to wait for.
  Part("ShipButton/Text").SetPosition({visible ? 34.f : 0.f, 2});
}

void DockView::SetRoute(const std::string& remainingTime, float progress) {
  Write("ShipButton/ActiveRoute/TimeLeft", remainingTime);
  Part<Picture>("ShipButton/ActiveRoute/Progress").SetFill(progress);
}

void DockView::SetZoom(float zoom) {
  const float scale = std::clamp(zoom, 0.8f, 1.5f);
  for (Node* sign : {&Part("BuySign"), &Part("ShipPlate")}) sign->SetScale({scale, scale});
}

}  // namespace varnholt
