#pragma once
#include "base/app/IDispatcher.h"
#include "base/reactive/ReactiveExtensions.h"

namespace varnholt {

// How often the player has left the game for something else since it started.
class AppPausedCounter {
 public:
  AppPausedCounter(const IDispatcher& dispatcher, IDisposer& life)
      : _pauses(ToPublishedAmount(life, dispatcher.OnApplicationPauseEnter())) {}
  std::int32_t GetAppPauseCount() const { return _pauses.Value(); }

 private:
  IReadOnlyReactiveProperty<std::int32_t> _pauses;
};

}  // namespace varnholt
