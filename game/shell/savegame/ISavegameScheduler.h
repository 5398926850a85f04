#pragma once
#include "base/reactive/Observable.h"
#include "packages/promises/IPromise.h"

namespace varnholt {

// Saves the game by itself; features only write into their sections.
class ISavegameScheduler {
 public:
  virtual ~ISavegameScheduler() = default;
  virtual const Observable<Unit>& OnBeforeSaving() const = 0;  // each time, whoever saves
  virtual void SaveAll() = 0;
  // For what may not be lost, such as a purchase: resolved when savegame and backup hold it.
  virtual IPromise<> SaveForGood() = 0;
  virtual void Suspend() = 0;
  virtual void Resume() = 0;  // saves at once
};

}  // namespace varnholt
