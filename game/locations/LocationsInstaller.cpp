/*
 * Registers the scene location changer in the game context as a single.
 */
#include "game/locations/LocationsInstaller.h"

#include "base/container/Context.h"
#include "game/locations/SceneLocationChanger.h"

namespace varnholt {

void InstallLocations(Context& game) { game.Single<SceneLocationChanger>(); }

}  // namespace varnholt
