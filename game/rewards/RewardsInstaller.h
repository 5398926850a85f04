#pragma once

namespace varnholt {

class Context;

void InstallRewards(Context& savegame);

}  // namespace varnholt
