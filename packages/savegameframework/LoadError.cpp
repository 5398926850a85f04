#include "packages/savegameframework/LoadError.h"

namespace varnholt {

const char* NameOf(LoadErrorReason reason) {
  constexpr const char* names[] = {"Unknown",
                                   "SavegameVersionTooHigh",
                                   "NoFile",
                                   "JsonParsing",
                                   "JsonMigrationObjectCreation",
                                   "NoVersion",
                                   "SavegameCreationError",
                                   "MigrationError",
                                   "EmptyJsonString"};
  return names[static_cast<std::int32_t>(reason)];
}

}  // namespace varnholt
