#pragma once

namespace varnholt {

class Context;

void InstallAds(Context& root);
void InstallAdViews(Context& game);

}  // namespace varnholt
