#pragma once

namespace varnholt {

class Context;

void InstallBattleMap(Context& game);

}  // namespace varnholt
