/*
 * Declares the registration of the chest models; references need no full Context.
 */
#pragma once

namespace varnholt {

class Context;

void InstallChests(Context& savegame, Context& game);

}  // namespace varnholt
