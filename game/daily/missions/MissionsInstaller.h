#pragma once

namespace varnholt {

class Context;

void InstallMissions(Context& savegame, Context& game);
void InstallMissionViews(Context& game);

}  // namespace varnholt
