#pragma once

namespace varnholt {

class Context;

void InstallBattles(Context& savegame, Context& game);

}  // namespace varnholt
