#pragma once

namespace varnholt {

class Context;

void InstallDocks(Context& game);

}  // namespace varnholt
