#pragma once

namespace varnholt {

class Context;

void InstallDocks(Context& savegame, Context& game);

}  // namespace varnholt
