#pragma once
#include <cstdint>
#include <map>
#include <string>

#include "base/records/Fields.h"

namespace varnholt {

// Who commands which ship: captain to ship id.
struct CaptainAssignmentsSavegame {
  std::map<std::int32_t, std::string> CaptainAssignments;
  void Tell(Fields& f) { f("CaptainAssignments", CaptainAssignments); }
};

}  // namespace varnholt
