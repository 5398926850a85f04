#pragma once
#include "game/daily/logbook/NextStep.h"
#include "game/fleet/ShipModelPool.h"

namespace varnholt {

// Something to do with one ship. She may be sold before that.
inline NextStep ShipStep(NextStep::Task task, const ShipModelPool& ships, const ShipModel& ship,
                         std::function<bool(const ShipModel&)> isDone, std::optional<float> progress = {}) {
  const auto look = [&ships, id = ship.Id(), isDone = std::move(isDone)] {
    const ShipModel* her = ships.GetShipModel(id);
    return her && isDone(*her);
  };
  return {task, look, progress, ship.ShipType(), ship.Id()};
}

}  // namespace varnholt
