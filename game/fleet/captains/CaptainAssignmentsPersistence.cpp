#include "game/fleet/captains/CaptainAssignmentsPersistence.h"

#include <fmt/format.h>
#include <stdexcept>

#include "base/reactive/Merge.h"
#include "base/reactive/Timing.h"

namespace varnholt {

void CaptainAssignmentsPersistence::AddAssignment(std::int32_t captainId, const std::string& shipId) {
  if (_assignments.Find(captainId))
    throw std::logic_error(
        fmt::format("Captain with Id {} is already assigned to a different ship", captainId));
  if (GetAssignedCaptain(shipId))
    throw std::logic_error(fmt::format("Ship with Id {} was already assigned a captain", shipId));
  _assignments.Set(captainId, shipId);
}

void CaptainAssignmentsPersistence::RemoveAssignment(std::int32_t captainId) {
  if (!_assignments.Remove(captainId))
    throw std::out_of_range("No Assignment for this Captain found to remove");
}

void CaptainAssignmentsPersistence::RemoveAssignment(std::string_view shipId) {
  const auto captain = GetAssignedCaptain(shipId);
  if (!captain) throw std::out_of_range("No Assignment for this Ship found to remove");
  RemoveAssignment(*captain);
}

std::optional<std::int32_t> CaptainAssignmentsPersistence::GetAssignedCaptain(std::string_view shipId) const {
  for (const auto& [captain, ship] : _assignments)
    if (ship == shipId) return captain;
  return {};
}

std::optional<std::string> CaptainAssignmentsPersistence::GetAssignedShip(std::int32_t captainId) const {
  const std::string* ship = _assignments.Find(captainId);
  return ship ? std::optional(*ship) : std::nullopt;
}

Observable<Unit> CaptainAssignmentsPersistence::ObserveShipCaptainChanges(const std::string& shipId) const {
  const auto ship = [](const auto& change) { return change.item; };
  return ThrottleFrame(
             _time, Merge(_assignments.ObserveAdd().Select(ship), _assignments.ObserveRemove().Select(ship))
                        .Where([shipId](const std::string& id) { return id == shipId; }))
      .AsUnit();
}

}  // namespace varnholt
