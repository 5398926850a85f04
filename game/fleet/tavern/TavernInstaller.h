#pragma once

namespace varnholt {

class Context;

void InstallTavern(Context& game);

}  // namespace varnholt
