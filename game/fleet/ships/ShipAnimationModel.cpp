#include "game/fleet/ships/ShipAnimationModel.h"

#include <algorithm>
#include <cmath>

#include "engine/scene/Node.h"

namespace varnholt {
namespace {

double Length(const std::vector<Vec2>& way) {
  double length = 0;
  for (std::size_t i = 1; i < way.size(); ++i)
    length += std::hypot(way[i].x - way[i - 1].x, way[i].y - way[i - 1].y);
  return length;
}

}  // namespace

void ShipAnimationModel::Moor(Node& ship, const Berth& berth) {
  _trip = {};
  ship.SetPosition(berth.DockedPosition);
  _facing.Set(berth.DockedOrientation);
  _isMoving.Set(false);
}

void ShipAnimationModel::CreateCompleteAnimation(IDisposer& owner, Node& ship, const Berth& berth,
                                                 double remaining, double total) {
  std::vector<Vec2> out{berth.DockedPosition};
  out.insert(out.end(), berth.DockWayPoints.begin(), berth.DockWayPoints.end());
  std::vector<Vec2> home(out.rbegin(), out.rend());
  const double eachWay = std::min(Length(out) / kSpeed, total * kLongestWay);
  _total = total;
  _trip = _tweening.Play(owner);
  _trip->Append(static_cast<float>(eachWay), SailAlong(ship, std::move(out)), Ease::InOutSine)
      .Wait(static_cast<float>(total - eachWay * 2))
      .Append(static_cast<float>(eachWay), SailAlong(ship, std::move(home)), Ease::InOutSine)
      .JumpTo(static_cast<float>(std::clamp(total - remaining, 0., total)));
}

void ShipAnimationModel::LookAtClock(double remaining) {
  if (_trip && _trip->Active() && !_isMoving.Value()) _trip->JumpTo(static_cast<float>(_total - remaining));
}

Animation ShipAnimationModel::SailAlong(Node& ship, std::vector<Vec2> way) {
  return MoveAlong(ship, way, [this, way](int reached) {
    const auto from = static_cast<std::size_t>(reached);
    _isMoving.Set(from + 1 < way.size());
    if (_isMoving.Value()) _facing.Set(ToFourWayFacingDirection(way[from + 1] - way[from]));
  });
}

}  // namespace varnholt
