#pragma once
#include <chrono>

#include "base/app/IDispatcher.h"
#include "base/reactive/Scheduler.h"

namespace varnholt {

// The frame's times in seconds, for what is drawn by them.
class EngineTime {
 public:
  EngineTime(const Scheduler& time, const IDispatcher& dispatcher, IDisposer& disposer) : _time(time) {
    dispatcher.EveryUpdate().Subscribe(disposer, [this] {
      _before = _now;
      _now = _time.GameTime();
    });
  }
  float DeltaTime() const { return static_cast<float>((_now - _before).TotalSeconds()); }  // of game time
  float Time() const { return static_cast<float>(_now.TotalSeconds()); }                   // of game time
  float RealtimeSinceStartup() const {
    return std::chrono::duration<float>(std::chrono::steady_clock::now() - _start).count();
  }

 private:
  const Scheduler& _time;
  TimeSpan _before, _now;
  std::chrono::steady_clock::time_point _start = std::chrono::steady_clock::now();
};

}  // namespace varnholt
