/*
 * Declares the call that registers the fog's saved progress.
 */
#pragma once

namespace varnholt {

class Context;

void InstallFog(Context& savegame);

}  // namespace varnholt
