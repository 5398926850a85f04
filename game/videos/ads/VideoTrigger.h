#pragma once
#include "base/reactive/Subject.h"

namespace varnholt {

// Tells of each reward for a video, also where the player has bought it without one.
class VideoTrigger {
 public:
  void EmitVideoRewarded() { _rewarded.OnNext(); }
  const Observable<Unit>& VideoRewarded() const { return _rewarded; }

 private:
  Subject<Unit> _rewarded;
};

}  // namespace varnholt
