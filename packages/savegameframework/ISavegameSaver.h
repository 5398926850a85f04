#pragma once
#include <cstdint>

#include "packages/savegameframework/SavegameDto.h"

namespace varnholt {

// One place where the savegame is kept.
class ISavegameSaver {
 public:
  virtual ~ISavegameSaver() = default;
  virtual std::int64_t DueTime() const = 0;   // milliseconds to its first save
  virtual std::int64_t Interval() const = 0;  // and between two
  virtual void Save(const SavegameSnapshot& savegame) = 0;
};

}  // namespace varnholt
