#pragma once

namespace varnholt {

class Context;

void InstallOffers(Context& savegame);
void InstallOfferViews(Context& game);

}  // namespace varnholt
