#pragma once

namespace varnholt {

class Context;

void InstallSettings(Context& game);

}  // namespace varnholt
