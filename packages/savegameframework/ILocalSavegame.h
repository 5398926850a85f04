#pragma once
#include "packages/promises/IPromise.h"
#include "packages/savegameframework/SavegameDto.h"

namespace varnholt {

// The savegame on this device.
class ILocalSavegame {
 public:
  virtual ~ILocalSavegame() = default;
  // Resolved when this state or a later one lies in its file; rejected when the disk refuses it.
  virtual IPromise<> TrySave(const SavegameSnapshot& savegame) = 0;
};

}  // namespace varnholt
