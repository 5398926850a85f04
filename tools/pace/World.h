#pragma once
#include <algorithm>

#include "game/UnseenGame.h"

namespace varnholt::pace {

// A player's island, and how old it is.
class World : public UnseenGame {
 public:
  using UnseenGame::UnseenGame;

  IDisposer& Life() { return _game->Lifetime(); }
  const GameSavegame& Savegame() const { return _savegame; }
  const std::vector<std::string>& Errors() const { return _log.errors; }
  double Now() const { return (_now - _start).TotalSeconds(); }  // since the island was new
  void Frame() { Play(1); }                                      // a tenth of a second
  void SleepUntil(double seconds) { Sleep(std::max(0., seconds - Now())); }

 private:
  const DateTime _start = _now;
};

}  // namespace varnholt::pace
