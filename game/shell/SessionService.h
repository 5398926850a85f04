#pragma once
#include <optional>
#include <string>

#include "base/app/IDispatcher.h"
#include "base/container/ClassInfo.h"
#include "base/reactive/ReplaySubject.h"
#include "base/time/WallClock.h"
#include "game/reports/analytics/IAnalyticsBus.h"
#include "game/shell/ISessionService.h"
#include "game/shell/SessionSavegame.h"

namespace varnholt {

// Counts how long and on how many days the player plays. It outlives the savegames and writes into the one
// that is being played.
class SessionService final : public ISessionService, public IInitializable {
 public:
  using Interfaces = Serves<ISessionService, SessionService>;
  SessionService(IDisposer& life, IDispatcher& dispatcher, const WallClock& clock, IAnalyticsBus& bus)
      : _life(life), _dispatcher(dispatcher), _clock(clock), _bus(bus) {}
  void Initialize() override;

  // The savegame just loaded, until its life ends.
  void SetSavegame(IDisposer& savegameLife, const std::string& id, SessionSavegame& savegame);
  // Another one takes its place: even an older state of the same island begins with a session of its own.
  void ForgetSavegame();
  // The game is there to be played. One that was only loaded anew goes on with its session.
  void OnGameSceneStartEvent();

  const Observable<Unit>& OnSessionStart() const override { return _onSessionStart; }
  const IReadOnlyReactiveProperty<std::int32_t>& AppPausesSinceStart() const override { return _pauses; }
  const IReadOnlyReactiveProperty<std::int32_t>& CurrentSessionCount() const override { return _count; }
  const IReadOnlyReactiveProperty<std::int64_t>& LastSessionEndTimestampUtcTicks() const override {
    return _lastEnd;
  }

 private:
  void Leave();
  void Return();
  void Check();
  void StartSession();

  IDisposer& _life;
  IDispatcher& _dispatcher;
  const WallClock& _clock;
  IAnalyticsBus& _bus;
  std::optional<std::string> _savegameId;  // of the last one, also while the next is being loaded
  SessionSavegame* _savegame = nullptr;
  bool _isAnotherSavegame = false;
  Disposable _playTime;
  ReplaySubject<Unit> _onSessionStart{1};
  ReactiveProperty<std::int32_t> _pauses, _count;
  ReactiveProperty<std::int64_t> _lastEnd;
};

}  // namespace varnholt
