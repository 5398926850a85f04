#pragma once

namespace varnholt {

class Context;

void InstallEconomy(Context& savegame, Context& game);
void InstallEconomyViews(Context& game);

}  // namespace varnholt
