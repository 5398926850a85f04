#include "game/fleet/captains/CaptainsPool.h"

#include <fmt/format.h>
#include <stdexcept>

namespace varnholt {

CaptainsPool::CaptainsPool(IDisposer& life, CaptainsPoolPersistence& crew, const CaptainsData& captainTable,
                           const CaptainAssignmentsPersistence& assignments) {
  for (const std::int32_t id : captainTable.Captains()) {
    auto& model = _models[id] =
        std::make_unique<CaptainModel>(life, crew.GetCaptainPersistence(id), captainTable, assignments);
    if (model->Stars().Value() > 0) {
      _hired.Add(model.get());
      continue;
    }
    _notHired.Add(model.get());
    model->Stars()
        .Where([](std::int32_t stars) { return stars > 0; })
        .First()
        .Subscribe(life, [this, captain = model.get()] {
          _notHired.Remove(captain);
          _hired.Add(captain);
        });
  }
}

CaptainModel& CaptainsPool::GetCaptain(std::int32_t captainId) const {
  const auto captain = _models.find(captainId);
  if (captain == _models.end())
    throw std::out_of_range(fmt::format("Captain model for {} not created.", captainId));
  return *captain->second;
}

}  // namespace varnholt
