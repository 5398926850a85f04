#pragma once
#include "base/reactive/Subject.h"

namespace varnholt {

// Tells of each reward for a video, also when there is none to watch, as the player has bought "No more
// videos".
class VideoTrigger {
 public:
  void EmitVideoRewarded() { _rewarded.OnNext(); }
  const Observable<Unit>& VideoRewarded() const { return _rewarded; }

 private:
  Subject<Unit> _rewarded;
};

}  // namespace varnholt
