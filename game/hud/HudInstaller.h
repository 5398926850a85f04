#pragma once

namespace varnholt {

class Context;

void InstallHud(Context& game);

}  // namespace varnholt
