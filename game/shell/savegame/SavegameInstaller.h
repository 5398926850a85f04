#pragma once

namespace varnholt {

class Context;

// The player's island as it was left, which from here on is saved by itself. Features ask for their section
// and write into it.
void InstallSavegame(Context& context);
void InstallSavegameViews(Context& game);  // what the player is told of it
void InstallSections(Context& context);    // of the GameSavegame that is bound there

}  // namespace varnholt
