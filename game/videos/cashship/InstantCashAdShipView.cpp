/*
 * Moves the ship between the sea and the harbour along points laid out in the scene. SailIn shows
 * her laden and follows the path; SailAway unloads her, takes the path backwards and hides her at
 * its end. Sail does both voyages.
 */
#include "game/videos/cashship/InstantCashAdShipView.h"

namespace varnholt {

InstantCashAdShipView::InstantCashAdShipView(const IslandView& island, Tweens& tweening)
    : ViewPart(island.Root()), _tweening(tweening) {
  for (const auto& point : Part("GoldShipPath").Children()) _path.push_back(point->Position());
  Node& hull = Part("GoldShip/Hull");
  // Only the hull bobs. Sail moves the GoldShip node above it, so the two movements add up and
  // don't fight over one position.
  _tweening.Play(hull.Life())
      ->Append(1, MoveTo(hull, hull.Position() + Vec2{0, -4}), Ease::InOutSine)
      .ThereAndBack();
}

void InstantCashAdShipView::SailIn(std::function<void()> onComplete) {
  Part("GoldShip").SetVisible(true);
  SetLaden(true);
  Sail(_path, std::move(onComplete));
}

void InstantCashAdShipView::SailAway() {
  SetLaden(false);
  Sail({_path.rbegin(), _path.rend()}, [this] { Part("GoldShip").SetVisible(false); });
}

void InstantCashAdShipView::SetLaden(bool laden) {
  // The gold is switched in both drawings of the hull, as she may turn from one to the other on
  // her way.
  for (const char* part : {"Speech", "Hull/Down/Gold", "Hull/Up/Gold"})
    Part(std::string("GoldShip/") + part).SetVisible(laden);
  AdButton().SetInteractable(laden);
}

void InstantCashAdShipView::SetDirection(FacingDirection facing) {
  Part("GoldShip/Hull/Up").SetVisible(FacesUp(facing));
  Part("GoldShip/Hull/Down").SetVisible(!FacesUp(facing));
  // Two drawings and a mirror give four directions. The speech bubble hangs outside the hull, so
  // its text isn't mirrored.
  Part("GoldShip/Hull").SetScale({IsMirrored(facing) ? -1.f : 1.f, 1});
}

void InstantCashAdShipView::Sail(const std::vector<Vec2>& path, std::function<void()> onComplete) {
  constexpr float kSeconds = 5;
  const auto turn = [this, path](int reached) {
    const auto from = static_cast<std::size_t>(reached);
    // The last point has no next one, so she keeps her direction there: of three points, 0 and 1
    // turn her, 2 does not.
    if (from + 1 < path.size()) SetDirection(ToFourWayFacingDirection(path[from + 1] - path[from]));
  };
  Node& ship = Part("GoldShip");
  _sailing.Set(_tweening.Play(ship.Life()))
      ->Append(kSeconds, MoveAlong(ship, path, turn), Ease::InOutSine)
      .OnComplete(std::move(onComplete));
}

}  // namespace varnholt
