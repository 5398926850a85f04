/*
 * Declares the functions that register the shipyard's models and its views.
 */
#pragma once

namespace varnholt {

class Context;

void InstallShipyard(Context& savegame, Context& game);
void InstallShipyardViews(Context& game);

}  // namespace varnholt
