#pragma once

namespace varnholt {

class Context;

void InstallBattleGrounds(Context& game);

}  // namespace varnholt
