#pragma once
#include "base/reactive/Observable.h"

namespace varnholt {

// What happens to the game as a whole: it goes to the background, comes back, ends, and lives from frame to
// frame. Subscribers are called in the order in which they subscribed, whichever of the pause streams they
// chose.
class IDispatcher {
 public:
  virtual ~IDispatcher() = default;
  virtual const Observable<bool>& OnApplicationPause() const = 0;  // true: to the background
  virtual const Observable<Unit>& OnApplicationQuit() const = 0;
  virtual const Observable<Unit>& EveryUpdate() const = 0;
  virtual const Observable<Unit>& EveryLateFrame() const = 0;  // after all updates of the frame

  Observable<Unit> OnApplicationPauseEnter() const { return OnApplicationPause().IfTrue().AsUnit(); }
  Observable<Unit> OnApplicationPauseLeave() const { return OnApplicationPause().IfFalse().AsUnit(); }
};

}  // namespace varnholt
