#pragma once

namespace varnholt {

class Context;

void InstallIdle(Context& savegame);
void InstallIdleViews(Context& game);

}  // namespace varnholt
