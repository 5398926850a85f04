#pragma once

namespace varnholt {

class Context;

void InstallBattleGrounds(Context& game);
void InstallBattleGroundsPanels(Context& game);

}  // namespace varnholt
