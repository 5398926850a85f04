#pragma once
#include <exception>

#include "base/app/ReactiveDispatcher.h"
#include "base/reactive/Scheduler.h"
#include "engine/input/EventSystem.h"
#include "engine/scene/Stage.h"
#include "engine/tween/Tweens.h"

namespace varnholt {

// What makes the game go: it lives from frame to frame, whoever counts them.
struct Engine {
  explicit Engine(DeviceClock::Source clock) : scheduler(std::move(clock)) {}

  // So much real time has passed. In the background nothing moves, but answers from outside are heard.
  void Frame(double seconds);
  void SetInBackground(bool inBackground);
  bool InBackground() const { return _inBackground; }

  Scheduler scheduler;
  ReactiveDispatcher dispatcher;
  Stage stage;
  EventSystem events{stage};
  Tweens tweens;
  static constexpr int kFrameRate = 60;
  int targetFrameRate = kFrameRate;  // of a window
  std::exception_ptr failure;        // the game can't go on: the frame that runs ends with it

 private:
  bool _inBackground = false;
};

}  // namespace varnholt
