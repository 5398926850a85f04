#pragma once

namespace varnholt {

class Context;

void InstallLogbook(Context& game);

}  // namespace varnholt
