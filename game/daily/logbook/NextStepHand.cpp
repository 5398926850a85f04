#include "game/daily/logbook/NextStepHand.h"

#include "game/fleet/ships/ShipView.h"

namespace varnholt {

void NextStepHand::Follow(const std::optional<NextStep>& step, const std::optional<NextStep>& idleShip) {
  const std::optional<Vec2> upgrade = step ? PlaceFor(*step) : std::nullopt;
  const std::optional<Vec2> place = upgrade || !idleShip ? upgrade : PlaceFor(*idleShip);
  if (place == _place) return;
  _place = place;
  _pointing.Reset();
  if (!place) return;
  // An idle ship is only named after some seconds, so it needs no further wait. An upgrade does: most players
  // find it alone.
  const std::int64_t patience = upgrade ? 4000 : 0;  // milliseconds
  _around.Time.After(_pointing, patience, [this] { _around.Fingers.Tap(*_place, _pointing); });
}

std::optional<Vec2> NextStepHand::PlaceFor(const NextStep& step) const {
  const TutorialPersistence& tutorial = _around.Tutorial;
  // Before her first voyage the ship herself has a finger, and a dock that can be paid has an arrow.
  if (!tutorial.FirstShipSentOnRouteOnce().Value() || tutorial.FirstDockBought().Value() ||
      _around.Docks.CanBuy().Value())
    return {};
  const auto dock = [&]() -> const DockView& {
    return _around.Island.Dock(_around.OwnDocks.GetDockIndex(step.ShipId));
  };
  if (step.What == NextStep::Task::SendShip) return dock().ShipPosition() + ShipView::kSail;
  if (step.What == NextStep::Task::UpgradeShip && step.IsWithinReach) return dock().PlatePosition();
  return {};
}

}  // namespace varnholt
