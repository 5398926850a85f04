#include "game/daily/missions/AllMet.h"

#include <algorithm>

#include "base/reactive/CombineLatest.h"
#include "game/daily/missions/MissionRequirementsFactory.h"
#include "game/daily/missions/MissionsData.h"

namespace varnholt {

void WhenAllMet(IDisposer& life, const MissionRequirementsFactory& factory, const MissionsData& data,
                MissionPersistence::Requirements& requirements, std::function<void()> then) {
  std::vector<Observable<bool>> met;
  for (MissionRequirementPersistence& requirement : requirements)
    met.push_back(
        factory.Create(requirement, data.GetRequirementById(requirement.Id()), life).RequirementMet);
  CombineLatest(std::move(met))
      .Where([](const std::vector<bool>& all) { return std::ranges::all_of(all, std::identity()); })
      .First()
      .Subscribe(life, std::move(then));
}

}  // namespace varnholt
