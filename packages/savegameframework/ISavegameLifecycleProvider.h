#pragma once
#include "base/reactive/Observable.h"

namespace varnholt {

// Tells when a new island is made, before anybody has it, or one goes on that isn't whole, or isn't the one
// that was loaded: what is known of the one before, such as its place in the cloud, doesn't hold for this
// one.
class ISavegameLifecycleProvider {
 public:
  virtual ~ISavegameLifecycleProvider() = default;
  virtual const Observable<Unit>& OnLocalSavegameCreated() const = 0;
};

}  // namespace varnholt
