/*
 * Registers the count of freed island sections in the savegame's context.
 */
#include "game/island/fog/FogInstaller.h"

#include "base/container/Context.h"
#include "game/island/fog/IslandPersistence.h"

namespace varnholt {

void InstallFog(Context& savegame) { savegame.Single<IslandPersistence>().AtOnce(); }

}  // namespace varnholt
