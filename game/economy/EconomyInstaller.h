#pragma once

namespace varnholt {

class Context;

void InstallEconomy(Context& savegame);
void InstallEconomyViews(Context& game);

}  // namespace varnholt
