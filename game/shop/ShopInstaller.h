#pragma once

namespace varnholt {

class Context;

void InstallShop(Context& savegame);
void InstallShopViews(Context& game);

}  // namespace varnholt
