#include "game/fleet/captains/CaptainsGatchaData.h"

#include <fmt/format.h>
#include <stdexcept>

#include "game/balance/CaptainGatchaChancesEntity.h"
#include "game/balance/ImportEntityProvider.h"

namespace varnholt {

CaptainsGatchaData::CaptainsGatchaData(const ImportEntityProvider& tables) {
  for (const Row& draw : tables.GetEntity<CaptainGatchaIdentifierEntity>().Params)
    if (!_draws.emplace(draw.GatchaId, draw).second)
      throw std::invalid_argument(fmt::format("CaptainGatchaIdentifier has draw {} twice", draw.GatchaId));
  for (const auto& chance : tables.GetEntity<CaptainGatchaChancesEntity>().Params)
    _loot[chance.GatchaId].emplace_back(chance.CaptainId, chance.Weight);
}

const CaptainsGatchaData::Loot& CaptainsGatchaData::LootTable(std::int32_t gatchaId) const {
  return _loot.at(Draw(gatchaId).GatchaId);
}

const CaptainsGatchaData::Row& CaptainsGatchaData::Draw(std::int32_t gatchaId) const {
  const auto draw = _draws.find(gatchaId);
  if (draw == _draws.end()) throw std::out_of_range(fmt::format("No data for gatcha id {}", gatchaId));
  return draw->second;
}

}  // namespace varnholt
