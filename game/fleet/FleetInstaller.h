#pragma once

namespace varnholt {

class Context;

void InstallFleet(Context& savegame, Context& game);

}  // namespace varnholt
