#pragma once
#include <cstdint>

#include "base/json/JsonMigrationObject.h"

namespace varnholt {

// Brings a savegame from the version before to its own.
struct Migration {
  std::int32_t Number;
  void (*Migrate)(JsonMigrationObject& savegame);  // the whole: Id, Version, MetaDataSavegame, Data
};

}  // namespace varnholt
