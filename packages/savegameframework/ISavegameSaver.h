#pragma once
#include <cstdint>

#include "base/reactive/Subject.h"
#include "packages/savegameframework/SavegameDto.h"

namespace varnholt {

// One place where the savegame is kept.
class ISavegameSaver {
 public:
  virtual ~ISavegameSaver() = default;
  virtual std::int64_t DueTime() const = 0;   // milliseconds to its first save
  virtual std::int64_t Interval() const = 0;  // and between two
  virtual void Save(const SavegameSnapshot& savegame) = 0;
  // Was busy when it was asked to save, and can take the newest savegame now.
  virtual Observable<Unit> OnFreeAgain() const { return Subject<Unit>(); }
};

}  // namespace varnholt
