#pragma once

namespace varnholt {

class Context;

void InstallFleet(Context& root);                     // what outlives the savegames
void InstallFleet(Context& savegame, Context& game);  // the rules
void InstallFleetViews(Context& game);                // the island with its ships

}  // namespace varnholt
