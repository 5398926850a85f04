#pragma once

namespace varnholt {

class Context;

void InstallCamera(Context& game);

}  // namespace varnholt
