#pragma once

namespace varnholt {

class Context;

void InstallLoot(Context& game);
void InstallLootViews(Context& game);

}  // namespace varnholt
