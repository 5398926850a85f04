#include "engine/loop/Engine.h"

#include <utility>

namespace varnholt {

void Engine::Frame(double seconds) {
  if (_inBackground) return scheduler.RunMinimised(seconds);
  const auto passed = static_cast<float>(scheduler.RunFrame(seconds));
  stage.Update(passed);
  dispatcher.Update.OnNext();
  tweens.Advance(passed);
  stage.LateUpdate(passed);
  dispatcher.LateFrame.OnNext();
  stage.EndFrame();
  events.EndFrame(seconds);
  scheduler.EndFrame();
  if (failure) std::rethrow_exception(std::exchange(failure, {}));
}

void Engine::SetInBackground(bool inBackground) {
  if (_inBackground == inBackground) return;
  _inBackground = inBackground;
  events.CancelAll();  // nobody tells when those fingers are lifted
  dispatcher.Pause.OnNext(inBackground);
}

}  // namespace varnholt
