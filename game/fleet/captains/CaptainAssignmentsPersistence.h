#pragma once
#include <algorithm>
#include <optional>
#include <string_view>

#include "base/reactive/ReactiveDictionary.h"
#include "base/reactive/Scheduler.h"
#include "game/fleet/captains/CaptainAssignmentsSavegame.h"
#include "game/fleet/captains/CaptainsData.h"

namespace varnholt {

// Who commands which ship: each captain at most one, and each ship has at most one captain.
class CaptainAssignmentsPersistence {
 public:
  CaptainAssignmentsPersistence(CaptainAssignmentsSavegame& savegame, const CaptainsData& captainTable,
                                Scheduler& time)
      : _assignments(savegame.CaptainAssignments), _time(time) {
    // A newer game may know captains that this one does not.
    std::erase_if(savegame.CaptainAssignments, [&captains = captainTable.Captains()](const auto& assignment) {
      return std::ranges::find(captains, assignment.first) == captains.end();
    });
  }

  // These throw when either is taken, or when there is nothing to remove.
  void AddAssignment(std::int32_t captainId, const std::string& shipId);
  void RemoveAssignment(std::int32_t captainId);
  void RemoveAssignment(std::string_view shipId);

  std::optional<std::int32_t> GetAssignedCaptain(std::string_view shipId) const;
  std::optional<std::string> GetAssignedShip(std::int32_t captainId) const;
  const ReactiveDictionary<std::int32_t, std::string>& CaptainAssignments() const { return _assignments; }
  // A frame later, and once where one captain took the other's place.
  Observable<Unit> ObserveShipCaptainChanges(const std::string& shipId) const;

 private:
  ReactiveDictionary<std::int32_t, std::string> _assignments;  // the savegame's own map
  Scheduler& _time;
};

}  // namespace varnholt
