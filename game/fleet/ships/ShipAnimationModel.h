#pragma once
#include "engine/tween/Tweens.h"
#include "game/fleet/ships/ShipPositionProvider.h"

namespace varnholt {

// Moves a ship as far as her trip is: out of the harbour, away for most of the time, and home again.
class ShipAnimationModel {
 public:
  // She sails at one speed, but faster on a short trip, so that she is away for a part of each.
  static constexpr double kSpeed = 130, kLongestWay = 0.4;  // units a second; part of the trip

  explicit ShipAnimationModel(Tweens& tweening) : _tweening(tweening) {}

  const IReadOnlyReactiveProperty<FacingDirection>& ShipFacingDirection() const { return _facing; }
  const IReadOnlyReactiveProperty<bool>& IsMoving() const { return _isMoving; }

  void Moor(Node& ship, const Berth& berth);
  // The owner's end stops her where she is.
  void CreateCompleteAnimation(IDisposer& owner, Node& ship, const Berth& berth, double remaining,
                               double total);
  // Frames may be slower than the clock. Nobody sees it put right while she is away.
  void LookAtClock(double remaining);

 private:
  Animation SailAlong(Node& ship, std::vector<Vec2> way);

  Tweens& _tweening;
  ReactiveProperty<FacingDirection> _facing{FacingDirection::DownLeft};
  ReactiveProperty<bool> _isMoving;
  Ref<Tween> _trip;
  double _total = 0;
};

}  // namespace varnholt
