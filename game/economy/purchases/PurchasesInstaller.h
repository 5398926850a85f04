#pragma once

namespace varnholt {

class Context;

void InstallStore(Context& root);
void InstallPurchases(Context& savegame);
void InstallPurchaseGrants(Context& game);  // when there is somebody to celebrate them

}  // namespace varnholt
