#pragma once
#include "base/records/Fields.h"

namespace varnholt {

// What the phone says the game takes of its storage, in bytes.
struct StorageSettings {
  std::int64_t App = 0, Cache = 0, Data = 0, ExternalCache = 0;
  void Tell(Fields& f) {
    f("App", App);
    f("Cache", Cache);
    f("Data", Data);
    f("ExternalCache", ExternalCache);
  }
};

}  // namespace varnholt
