#pragma once

namespace varnholt {

class Context;

void InstallDocks(Context& savegame, Context& game);
void InstallDockViews(Context& game);

}  // namespace varnholt
