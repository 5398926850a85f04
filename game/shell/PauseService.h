#pragma once
#include "engine/loop/Engine.h"

namespace varnholt {

// Stops game time while something else has the player's attention, such as a video. Pauses aren't counted:
// one Unpause ends them all.
class PauseService final {
 public:
  explicit PauseService(Engine& engine) : _engine(engine) {}
  void Pause() { Set(0, 30); }
  void Unpause() { Set(1, Engine::kFrameRate); }

 private:
  void Set(float timeScale, int frameRate) {
    _engine.scheduler.SetTimeScale(timeScale);
    _engine.targetFrameRate = frameRate;
  }
  Engine& _engine;
};

}  // namespace varnholt
