#pragma once

namespace varnholt {

class Context;

void InstallPanels(Context& game);

}  // namespace varnholt
