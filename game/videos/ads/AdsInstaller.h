#pragma once

namespace varnholt {

class Context;

void InstallAds(Context& root);
void InstallAdRules(Context& savegame);
void InstallAdViews(Context& game);

}  // namespace varnholt
