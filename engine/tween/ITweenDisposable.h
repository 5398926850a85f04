#pragma once
#include "base/reactive/IDisposer.h"

namespace varnholt {

// A running tween as its owner sees it: something to end, and to let other things end with.
class ITweenDisposable : public Ending {
 public:
  virtual bool TweenIsActive() const = 0;
  virtual void Add(Ending& ending) = 0;  // ends when the tween does, at once if it has
};

}  // namespace varnholt
