#pragma once
#include <cstdint>

#include "base/records/Fields.h"

namespace varnholt {

// From so many docks on, each further one would ask for a video first.
struct DockConfig {
  static constexpr const char* kConfig = "DockConfig";
  std::int32_t ForcedAdStartsOnDockPosition = 0;
  void Tell(Fields& f) { f("ForcedAdStartsOnDockPosition", ForcedAdStartsOnDockPosition); }
};

}  // namespace varnholt
