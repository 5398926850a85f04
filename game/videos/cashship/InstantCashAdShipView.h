/*
 * Shows the ship, her sum and her button, and offers the two voyages that the controller starts.
 */
#pragma once
#include "base/reactive/SerialDisposable.h"
#include "engine/tween/Tweens.h"
#include "game/island/FacingDirection.h"
#include "game/island/IslandView.h"

namespace varnholt {

// The ship with the gold. Out at sea nobody sees her.
class InstantCashAdShipView final : public ViewPart {
 public:
  InstantCashAdShipView(const IslandView& island, Tweens& tweening);

  const Node& Ship() const { return Part("GoldShip"); }
  // The button sits on the ship's own node, so it goes when she is hidden.
  IButton& AdButton() const { return Part<ReactiveButton>("GoldShip"); }
  void SetAmount(const std::string& gold) { Part<Text>("GoldShip/Speech/Amount").SetText(gold); }
  // Exactly one of the two signs is visible: the video, or the coin when no video has to be
  // watched.
  void SetForVideo(bool forVideo) {
    Part("GoldShip/Speech/Video").SetVisible(forVideo);
    Part("GoldShip/Speech/Coin").SetVisible(!forVideo);
  }
  void SailIn(std::function<void()> onComplete);
  void SailAway();

 private:
  void SetLaden(bool laden);
  void SetDirection(FacingDirection facing);
  void Sail(const std::vector<Vec2>& path, std::function<void()> onComplete);

  Tweens& _tweening;
  std::vector<Vec2> _path;  // into the harbour
  // Holds one voyage at a time; a new one takes the place of the last.
  SerialDisposable _sailing;
};

}  // namespace varnholt
