#pragma once

namespace varnholt {

class Context;

void InstallBattles(Context& savegame, Context& game);
void InstallBattleViews(Context& game);

}  // namespace varnholt
