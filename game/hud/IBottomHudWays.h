#pragma once
#include <functional>
#include <string>

#include "base/reactive/ReactiveProperty.h"
#include "game/screen/panels/HudState.h"

namespace varnholt {

// One way of the bottom bar, as the feature to which it leads sets it up.
struct BottomHudWay {
  Observable<bool> IsUnlocked;
  std::function<void()> OnTap;
  std::function<void()> OnLockedTap;  // says what opens it, or leads there

  // All of these are optional.
  Observable<bool> IsNew = ReactiveProperty(false);                // a dot, until the player has been there
  Observable<bool> IsProminent = ReactiveProperty(false);          // a glow: it is worth a tap right now
  Observable<std::string> Text = ReactiveProperty<std::string>();  // in place of its name, such as a time
  Observable<float> Progress = ReactiveProperty(0.f);              // 0..1; no bar at 0
};

// Each feature opens its own way. One that nobody has opened is locked.
//   ways.Open(life, BottomHudContext::Shop, {.IsUnlocked = …, .OnTap = …, .OnLockedTap = …});
class IBottomHudWays {
 public:
  virtual ~IBottomHudWays() = default;
  virtual void Open(IDisposer& life, BottomHudContext context, const BottomHudWay& way) = 0;
};

}  // namespace varnholt
