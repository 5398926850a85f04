#pragma once
#include <string>
#include <vector>

#include "engine/scene/Node.h"
#include "engine/scene/Picture.h"
#include "engine/text/Text.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/ReactiveButton.h"
#include "engine/views/ViewPart.h"
#include "game/island/FacingDirection.h"

namespace varnholt {

// A dock on the island: its pier, where a ship lies at it and the way she takes out to sea; the sign with its
// price, and the plate that tells about the ship.
class DockView final : public ViewPart {
 public:
  DockView(Node& dock, Node& pier);

  Vec2 ShipPosition() const { return Place(Part("ShipPosition")); }
  std::vector<Vec2> DockWayPoint() const;    // from the dock outwards
  FacingDirection DockOrientation() const {  // a docked ship looks to where she leaves
    return ToFourWayFacingDirection(Place(*_way.front()) - ShipPosition());
  }
  const std::string& GetDockSprite() const { return _pier.Get<Picture>()->Shown().name; }

  void SetIsBought(bool bought) { _pier.SetAlpha(bought ? 1 : 0.5f); }
  void PlayBuilt(Tweens& tweens);  // dust and a jolt

  // The sign with the price
  const IReadOnlyButton& BuyButton() const { return _buy; }
  Node& BuyTutorialArrowTransform() const { return Part("BuyButton/Arrow"); }
  void ShowPrice(bool show) { _buy.Owner().SetVisible(show); }
  void SetPrice(const std::string& price, bool canBuy);
  void PlayShine(Tweens& tweens, IDisposer& owner);  // light runs over the sign, again and again
  void SetSizeText(const std::string& text) { Write("BuyButton/Size", text); }

  // The plate at the ship
  const IReadOnlyButton& ShipButton() const { return _ship; }
  Vec2 PlatePosition() const { return Place(Part("ShipPlate")); }
  void SetOpenButtonVisible(bool visible) { _ship.Owner().SetVisible(visible); }
  void SetHasShip(bool has);
  void SetShipButtonText(const std::string& text) { Write("ShipButton/Text", text); }
  void SetActiveRouteVisible(bool visible);
  void SetRoute(const std::string& remainingTime, float progress);
  void SetUpgradeArrowVisible(bool visible) { Part("ShipButton/UpgradeArrow").SetVisible(visible); }
  void SetSelectionArrowsVisible(bool visible) { Part("ShipButton/SelectionArrows").SetVisible(visible); }
  void SetNotificationAvailable(bool available) { Part("ShipButton/Notification").SetVisible(available); }

  // Signs stay readable from afar: 1 is how far away the player stands at first, 2 twice as far.
  void SetZoom(float zoom);

 private:
  static Vec2 Place(const Node& node) { return node.ToCanvas().at; }
  void Write(const std::string& name, const std::string& text) { Part<Text>(name).SetText(text); }

  Node& _pier;
  std::vector<const Node*> _way;
  ReactiveButton &_buy, &_ship;
  const Vec2 _belowShip;  // where the plate hangs
};

}  // namespace varnholt
