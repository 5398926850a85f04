#pragma once

namespace varnholt {

class Context;

void InstallShips(Context& game);

}  // namespace varnholt
