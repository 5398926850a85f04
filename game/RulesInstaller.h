#pragma once

namespace varnholt {

class Context;

// What goes on whether anybody looks or not: all that earns, is built and is remembered, in a savegame whose
// sections are bound already.
void InstallRules(Context& savegame, Context& game);

}  // namespace varnholt
