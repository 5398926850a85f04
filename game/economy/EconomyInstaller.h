#pragma once

namespace varnholt {

class Context;

void InstallEconomy(Context& savegame);  // the rules
void InstallEconomyViews(Context& game);

}  // namespace varnholt
