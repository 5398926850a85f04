#pragma once

namespace varnholt {

class Context;

void InstallEconomy(Context& savegame, Context& game);

}  // namespace varnholt
