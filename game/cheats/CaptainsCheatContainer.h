#pragma once
#include "game/cheats/AbstractCheatContainer.h"
#include "game/fleet/captains/CaptainAssignmentsPersistence.h"
#include "game/fleet/captains/CaptainsPoolPersistence.h"

namespace varnholt {

// Changes one captain in any way, or gives all captains the most that there is.
class CaptainsCheatContainer final : public AbstractCheatContainer {
 public:
  CaptainsCheatContainer(IDisposer& life, CheatConsole& console, const CaptainsPoolPersistence& crew,
                         CaptainAssignmentsPersistence& assignments, const CaptainsData& captainTable);

 private:
  CaptainPersistence* Selected() const;  // null when nobody has that number
  template <class Read, class Write>
  void OfSelected(const char* name, Read read, Write write);
  void UnAssign();

  const CaptainsPoolPersistence& _crew;
  CaptainAssignmentsPersistence& _assignments;
  std::int32_t _selectedCaptain = 0;
  std::string _ship;
};

}  // namespace varnholt
