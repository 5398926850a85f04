#pragma once
#include <cstdint>
#include <string>

#include "base/records/Fields.h"

namespace varnholt {

// What one wants to know of a savegame without opening it.
struct MetaDataSavegame {
  DateTime CreatedAtUtc, UpdatedAtUtc;
  std::string ClientVersionCreatedAt, ClientBuildCreatedAt, ClientVersion, ClientBuild;
  std::int64_t PlayTimeTicks = 0;
  void Tell(Fields& f) {
    f("CreatedAtUtc", CreatedAtUtc);
    f("UpdatedAtUtc", UpdatedAtUtc);
    f("ClientVersionCreatedAt", ClientVersionCreatedAt);
    f("ClientBuildCreatedAt", ClientBuildCreatedAt);
    f("ClientVersion", ClientVersion);
    f("ClientBuild", ClientBuild);
    f("PlayTimeTicks", PlayTimeTicks);
  }
};

}  // namespace varnholt
