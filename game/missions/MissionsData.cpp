/*
 * Groups mission ids by bundle, in the order of the table's rows; a bundle's first row starts its
 * list.
 */
#include "game/missions/MissionsData.h"

#include "game/balance/ImportEntityProvider.h"
#include "game/balance/MissionBundleEntity.h"

namespace varnholt {

MissionsData::MissionsData(const ImportEntityProvider& tables) {
  for (const MissionBundleEntity::Param& row : tables.GetEntity<MissionBundleEntity>().Params)
    _bundles[row.BundleId].push_back(row.MissionId);
}

}  // namespace varnholt
