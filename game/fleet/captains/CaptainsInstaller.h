#pragma once

namespace varnholt {

class Context;

void InstallCaptains(Context& savegame);

}  // namespace varnholt
