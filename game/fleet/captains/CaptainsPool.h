#pragma once
#include <map>
#include <memory>

#include "game/fleet/captains/CaptainModel.h"
#include "game/fleet/captains/CaptainsPoolPersistence.h"

namespace varnholt {

// All captains of the game: those who serve the player, and those still to be won.
class CaptainsPool {
 public:
  CaptainsPool(IDisposer& life, CaptainsPoolPersistence& crew, const CaptainsData& captainTable,
               const CaptainAssignmentsPersistence& assignments);

  const std::map<std::int32_t, std::unique_ptr<CaptainModel>>& CaptainModels() const { return _models; }
  const ReactiveCollection<CaptainModel*>& HiredCaptainModels() const { return _hired; }
  const ReactiveCollection<CaptainModel*>& NotHiredCaptainModels() const { return _notHired; }
  CaptainModel& GetCaptain(std::int32_t captainId) const;  // throws when there is none

 private:
  std::map<std::int32_t, std::unique_ptr<CaptainModel>> _models;
  ReactiveCollection<CaptainModel*> _hired, _notHired;
};

}  // namespace varnholt
