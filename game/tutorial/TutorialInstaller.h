/*
 * Declares the tutorial's installation; Context is only forward declared.
 */
#pragma once

namespace varnholt {

class Context;

void InstallTutorial(Context& savegame, Context& game);

}  // namespace varnholt
