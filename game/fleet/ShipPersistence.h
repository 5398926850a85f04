/*
 * Wraps a ship's save record in reactive properties that models and views can follow. Level,
 * automation and location start from the record; id and type are read straight from it.
 */
#pragma once
#include <string>

#include "game/fleet/ShipRoutePersistence.h"
#include "game/fleet/ShipSavegame.h"

namespace varnholt {

// A ship of the player's, as the savegame knows it. What is set here is remembered.
class ShipPersistence {
 public:
  ShipPersistence(IDisposer& life, ShipSavegame& record, Scheduler& time)
      : _record(record),
        _level(Remembered(life, record.Level)),
        _isAutomated(Remembered(life, record.IsAutomated)),
        _shipLocation(Remembered(life, record.ShipLocation)),
        _route(life, record.AssignedRouteSavegame, time) {}

  const std::string& Id() const { return _record.Id; }
  std::int32_t ShipType() const { return _record.ShipType; }
  const ReactiveProperty<std::int32_t>& Level() const { return _level; }
  const ReactiveProperty<bool>& IsAutomated() const { return _isAutomated; }
  // Inside the class this method hides the enum of the same name, hence the varnholt:: in front.
  const ReactiveProperty<varnholt::ShipLocation>& ShipLocation() const { return _shipLocation; }
  varnholt::ShipRoutePersistence& Route() { return _route; }

 private:
  // Borrowed, not owned: it must outlive this object and whoever holds the reference from Id().
  ShipSavegame& _record;
  ReactiveProperty<std::int32_t> _level;
  ReactiveProperty<bool> _isAutomated;
  ReactiveProperty<varnholt::ShipLocation> _shipLocation;
  varnholt::ShipRoutePersistence _route;
};

}  // namespace varnholt
