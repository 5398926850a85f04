/*
 * Gives each known mission bundle a fixed name for reports, and throws std::logic_error for other
 * ids, so a new bundle needs its own case here.
 */
#include "game/missions/MissionsDescriptionService.h"

#include <fmt/format.h>
#include <stdexcept>

namespace varnholt {

std::string MissionsDescriptionService::GetMissionBundleAnalyticsName(std::int32_t bundleId) const {
  switch (bundleId) {
    case 1000:
      return "GoldMissions";
    case 2000:
      return "GemMissions";
    case 3000:
      return "ConsecutiveLogins";
    case 4000:
      return "BundleDock";
    case 5000:
      return "BattleProgression";
    case 6000:
      return "BattleAmount";
    case 7000:
      return "AdWatcher";
    case 8000:
      return "TutorialMissions";
    default:
      // Ids must match exactly: 1001 ends up here, not with 1000.
      throw std::logic_error(fmt::format("Bundle Id not set {}", bundleId));
  }
}

}  // namespace varnholt
