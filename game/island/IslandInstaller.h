#pragma once

namespace varnholt {

class Context;

void InstallIsland(Context& game);  // and the docks on it

}  // namespace varnholt
