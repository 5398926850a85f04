/*
 * Registers the object that moves the player between island and battles.
 */
#include "game/island/locations/LocationsInstaller.h"

#include "base/container/Context.h"
#include "game/island/locations/SceneLocationChanger.h"

namespace varnholt {

void InstallLocations(Context& game) { game.Single<SceneLocationChanger>(); }

}  // namespace varnholt
