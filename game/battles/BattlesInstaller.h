#pragma once

namespace varnholt {

class Context;

void InstallBattleViews(Context& game);

}  // namespace varnholt
