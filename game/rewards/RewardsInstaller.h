#pragma once

namespace varnholt {

class Context;

void InstallRewards(Context& savegame, Context& game);

}  // namespace varnholt
