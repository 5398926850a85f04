#pragma once

namespace varnholt {

class Context;

void InstallBoosts(Context& savegame);

}  // namespace varnholt
