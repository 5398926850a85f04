#pragma once
#include <cmath>

#include "base/container/Context.h"
#include "base/reactive/ReactiveProperty.h"
#include "base/reactive/Scheduler.h"

namespace varnholt {

// Counts frames and tells five times a second of game time how many of them make a second.
class FPSService final : public ITickable {
 public:
  explicit FPSService(const Scheduler& time) : _time(time) {}
  const IReadOnlyReactiveProperty<std::int32_t>& CurrentFramesPerSecond() const { return _current; }

  void Tick() override {
    ++_frames;
    const TimeSpan now = _time.GameTime();
    if (now - _lastMeasure < TimeSpan::FromMilliseconds(200)) return;
    _current.Set(static_cast<std::int32_t>(std::nearbyint(_frames / (now - _lastMeasure).TotalSeconds())));
    _frames = 0;
    _lastMeasure = now;
  }

 private:
  const Scheduler& _time;
  ReactiveProperty<std::int32_t> _current;
  TimeSpan _lastMeasure;
  std::int32_t _frames = 0;
};

}  // namespace varnholt
