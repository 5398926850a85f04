#pragma once

namespace varnholt {

class Context;

void InstallTreasures(Context& savegame, Context& game);
void InstallTreasureViews(Context& game);

}  // namespace varnholt
