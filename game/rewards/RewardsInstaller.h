#pragma once

namespace varnholt {

class Context;

void InstallRewards(Context& savegame);
void InstallRewardViews(Context& game);

}  // namespace varnholt
