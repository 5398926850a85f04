#pragma once

namespace varnholt {

class Context;

void InstallShipyard(Context& savegame, Context& game);

}  // namespace varnholt
