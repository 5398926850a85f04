#pragma once
#include <functional>

#include "game/daily/missions/MissionPersistence.h"

namespace varnholt {

class MissionRequirementsFactory;
class MissionsData;

// Watches all goals, and calls once, when the last of them is met. A goal that is lost again later changes
// nothing.
void WhenAllMet(IDisposer& life, const MissionRequirementsFactory& factory, const MissionsData& data,
                MissionPersistence::Requirements& requirements, std::function<void()> then);

}  // namespace varnholt
