#pragma once
#include <functional>
#include <optional>

#include "base/container/ITickable.h"

namespace varnholt {

// How many frames a second the game makes, over at least five real seconds. 0 until those have passed.
class FPSProvider final : public ITickable {
 public:
  using Clock = std::function<float()>;  // milliseconds since the start
  explicit FPSProvider(Clock clock) : _clock(std::move(clock)) {}
  float FPS() const { return _fps; }

  void Tick() override {
    constexpr float kUpdateInterval = 5000;
    const float now = _clock();
    if (!_since) _since = now;
    if (now >= *_since + kUpdateInterval) {
      _fps = static_cast<float>(_frames) * 1000 / (now - *_since);
      _since = now;
      _frames = 0;
    }
    ++_frames;
  }

 private:
  const Clock _clock;
  std::optional<float> _since;
  int _frames = 0;  // since _since
  float _fps = 0;
};

}  // namespace varnholt
