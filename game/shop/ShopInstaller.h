#pragma once

namespace varnholt {

class Context;

void InstallStore(Context& root);
void InstallPurchases(Context& savegame);
void InstallShop(Context& savegame);
void InstallShopViews(Context& game);

}  // namespace varnholt
