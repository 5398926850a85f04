#pragma once

namespace varnholt {

class Context;

void InstallIsland(Context& game);

}  // namespace varnholt
