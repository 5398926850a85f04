#pragma once

namespace varnholt {

class Context;

void InstallHud(Context& savegame, Context& game);

}  // namespace varnholt
