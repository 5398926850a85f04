#pragma once
#include "base/reactive/Observable.h"

namespace varnholt {

// Tells when the island that will be played isn't the one that was saved last: it is new, or has lost parts,
// or another one takes its place. What is known of the last one, such as its place in the cloud, doesn't hold
// for this one.
class ISavegameLifecycleProvider {
 public:
  virtual ~ISavegameLifecycleProvider() = default;
  virtual const Observable<Unit>& OnLocalSavegameCreated() const = 0;
};

}  // namespace varnholt
