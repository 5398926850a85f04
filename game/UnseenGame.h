#pragma once
#include <memory>
#include <string>
#include <vector>

#include "base/app/ReactiveDispatcher.h"
#include "base/container/Context.h"
#include "base/logging/IMVPLogger.h"
#include "base/reactive/Scheduler.h"
#include "game/battle/IBattleScreen.h"
#include "game/shell/savegame/GameSavegame.h"

namespace varnholt {

// A new island with the game's real rules and tables, and nobody who looks at it: for tests, and for the
// simulated players of `pace`. Its clock stands still until somebody plays.
class UnseenGame {
 public:
  explicit UnseenGame(std::uint32_t luck);

  template <class T>
  T& Get() {
    return _game->Get<T>();
  }
  // Of the battle that was launched last
  template <class T>
  T& InBattle() {
    return _screen.battle->Get<T>();
  }

  void Play(int tenths);       // frame by frame, a tenth of a second each
  void Sleep(double seconds);  // in the background
  void StartGame();            // anew, with what the savegame remembers

 protected:
  struct Notes final : IMVPLogger {
    void Log(LogLevel level, const std::string& message, const Exception& error) override;
    std::vector<std::string> errors;
  };
  struct Screen final : IBattleScreen {
    void Install(Context& context) override { battle = &context; }
    Context* battle = nullptr;
  };

  DateTime _now = DateTime::Parse("2026-03-01T09:00:00Z");
  Scheduler _scheduler{[this] { return _now; }};
  ReactiveDispatcher _dispatcher;
  Notes _log;
  Screen _screen;
  GameSavegame _savegame;
  Context _root{"GameRoot"};
  std::unique_ptr<Context> _player, _game;
};

}  // namespace varnholt
