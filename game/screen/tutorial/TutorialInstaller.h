#pragma once

namespace varnholt {

class Context;

void InstallTutorial(Context& savegame);
void InstallTutorialViews(Context& game);

}  // namespace varnholt
