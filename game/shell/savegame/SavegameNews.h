#pragma once

namespace varnholt {

// What the player should know of the savegame.
enum class SavegameNews {
  BackupTaken,  // the savegame was damaged
  PartsLost,    // its backup too: what could not be read begins anew
  IslandLost,   // nothing could be read
  NotSaved,     // the disk is full, or doesn't let itself be written
};

}  // namespace varnholt
