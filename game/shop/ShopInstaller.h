#pragma once

namespace varnholt {

class Context;

void InstallShop(Context& savegame);

}  // namespace varnholt
