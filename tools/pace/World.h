#pragma once
#include <memory>

#include "base/app/ReactiveDispatcher.h"
#include "base/container/Context.h"
#include "base/reactive/Scheduler.h"
#include "game/battle/IBattleScreen.h"
#include "game/shell/savegame/GameSavegame.h"

namespace varnholt::pace {

// A new island with the game's real rules and tables, and nobody who looks at it. Its clock stands still
// until somebody plays.
class World {
 public:
  explicit World(std::uint32_t seed);
  ~World();

  template <class T>
  T& Get() {
    return _game.Get<T>();
  }
  // Of the battle that was launched last
  template <class T>
  T& InBattle() {
    return _screen.battle->Get<T>();
  }
  IDisposer& Life() { return _game.Lifetime(); }

  const GameSavegame& Savegame() const { return _savegame; }

  double Now() const { return (_now - _start).TotalSeconds(); }  // since the island was new
  std::int32_t Today() const {
    return static_cast<std::int32_t>((_now.Date() - _start.Date()).TotalSeconds() / 86400);
  }
  void Frame();                     // a tenth of a second
  void SleepUntil(double seconds);  // in the background

 private:
  struct Screen final : IBattleScreen {
    void Install(Context& context) override { battle = &context; }
    Context* battle = nullptr;
  };

  const DateTime _start = DateTime::Parse("2026-03-01T09:00:00Z");
  DateTime _now = _start;
  Scheduler _scheduler{[this] { return _now; }};
  ReactiveDispatcher _dispatcher;
  GameSavegame _savegame;
  Screen _screen;
  Context _root{"GameRoot"}, _player{"Savegame", &_root}, _game{"Game", &_player};
};

}  // namespace varnholt::pace
