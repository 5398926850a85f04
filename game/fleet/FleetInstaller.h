#pragma once

namespace varnholt {

class Context;

void InstallFleet(Context& root, Context& savegame, Context& game);

}  // namespace varnholt
