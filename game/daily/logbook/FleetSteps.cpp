#include "game/daily/logbook/FleetSteps.h"

#include <algorithm>

namespace varnholt {

using enum NextStep::Task;

FleetSteps::FleetSteps(IDisposer& life, const Surroundings& around) : _around(around) {
  SubscribeForEachEntry(life, around.Ships.ShipModels(), [this](IDisposer& hers, const auto& ship) {
    ship->Route.InProgress().Subscribe(hers, [this] { _lastMove = _around.Time.GameTime(); });
  });
}

std::optional<NextStep> FleetSteps::FirstVoyage() const {
  if (_around.Ships.ShipModels().Count() == 0) return {};
  const ShipModel& ship = *_around.Ships.ShipModels()[0];
  const auto& sent = _around.Tutorial.FirstShipSentOnRouteOnce();
  const auto& returned = _around.Tutorial.FirstShipReturnedOnce();
  if (!sent.Value())
    return NextStep{.What = SendShip,
                    .IsDone = [&sent] { return sent.Value(); },
                    .ShipType = ship.ShipType(),
                    .ShipId = ship.Id()};
  if (ship.Route.InProgress().Value() && !returned.Value())
    return NextStep{AwaitShip, [&returned] { return returned.Value(); },
                    static_cast<float>(ship.Route.Progress()), ship.ShipType(), ship.Id()};
  return {};
}

std::optional<NextStep> FleetSteps::Shipyard() const {
  const ShipyardModel& shipyard = _around.Shipyard;
  if (!shipyard.IsUnlocked().Value() || shipyard.IsBuilt().Value()) return {};
  return NextStep{BuildShipyard, [&shipyard] { return shipyard.IsBuilt().Value(); }};
}

std::optional<NextStep> FleetSteps::ShipForEmptyDock() const {
  const auto& ships = _around.Ships.ShipModels();
  if (const auto type = _around.Shipyard.BestShipReadyToBuy().Value())
    return NextStep{.What = BuildShip,
                    .IsDone = [&ships, before = ships.Count()] { return ships.Count() > before; },
                    .ShipType = *type};
  const std::vector<SizeType>& free = _around.Docks.CurrentAvailableDocksTypes().Value();
  for (const auto& ship : ships)
    if (ship->Location().Value() == ShipLocation::Inventory &&
        std::ranges::count(free, _around.Data.GetShipSizeType(ship->ShipType())) > 0)
      return ShipStep(MoorShip, _around.Ships, *ship,
                      [](const ShipModel& her) { return her.Location().Value() != ShipLocation::Inventory; });
  return {};
}

std::optional<NextStep> FleetSteps::LetHerSailAlone() const {
  for (const auto& ship : _around.Ships.ShipModels())
    if (ship->Level.Level().Value() >= ShipsData::RouteAutomationUnlocksAtLevel &&
        !ship->IsAutomated().Value() && ship->Location().Value() != ShipLocation::Inventory)
      return ShipStep(
          AutomateShip, _around.Ships, *ship, [](const ShipModel& her) { return her.IsAutomated().Value(); },
          1);
  return {};
}

std::optional<NextStep> FleetSteps::ForgottenShip() const {
  constexpr TimeSpan kPatience = TimeSpan::FromSeconds(4);  // who is just sending ships needs no advice
  if (_around.Time.GameTime() - _lastMove < kPatience) return {};
  for (const auto& ship : _around.Ships.ShipModels())
    if (ship->Location().Value() == ShipLocation::Docked && !ship->IsAutomated().Value())
      return ShipStep(SendShip, _around.Ships, *ship,
                      [](const ShipModel& her) { return her.Route.InProgress().Value(); });
  return {};
}

}  // namespace varnholt
