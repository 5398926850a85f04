/*
 * Declares the boost's two installation steps, models apart from views.
 */
#pragma once

namespace varnholt {

class Context;

void InstallAdBoost(Context& savegame);
void InstallAdBoostViews(Context& game);

}  // namespace varnholt
