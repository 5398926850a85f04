#pragma once

namespace varnholt {

class Context;

void InstallFleet(Context& root);                     // what outlives the savegames
void InstallFleet(Context& savegame, Context& game);  // the rules

}  // namespace varnholt
