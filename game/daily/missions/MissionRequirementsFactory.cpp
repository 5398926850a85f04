/*
 * Starts the counting for one requirement: the kind's Watch feeds the saved progress, and the
 * model returned follows that.
 */
#include "game/daily/missions/MissionRequirementsFactory.h"

#include "game/daily/missions/MissionGoal.h"
#include "game/daily/missions/MissionKind.h"

namespace varnholt {

MissionRequirementModel MissionRequirementsFactory::Create(MissionRequirementPersistence& requirement,
                                                           const MissionRequirementDto& dto,
                                                           IDisposer& life) const {
  const MissionKind& kind = MissionKind::Of(dto.RequirementType);
  kind.Watch({_around, dto, requirement, life});
  // For a deed this is 1 whatever the table says, for ten chests it is 10; RequirementMet and
  // RequiredValue both go by it.
  const double steps = kind.Steps(dto.RequiredValue);
  return {
      dto.Id,
      ToProperty(requirement.Progress().Select([steps](double progress) { return progress >= steps; }), life),
      requirement.Progress(), steps};
}

}  // namespace varnholt
