#pragma once

namespace varnholt {

class Context;

// The testers' console. In the players' program they bind nothing.
void InstallConsole(Context& root);
void InstallCheats(Context& game);

}  // namespace varnholt
