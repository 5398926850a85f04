#pragma once

namespace varnholt {

class Context;

void InstallChests(Context& savegame, Context& game);
void InstallChestViews(Context& game);

}  // namespace varnholt
