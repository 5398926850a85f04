#pragma once
#include "base/records/Fields.h"

namespace varnholt {

struct CrashSettings {
  std::int32_t DependencyStatus = 0;  // 0: the phone has all that crash reports need
  void Tell(Fields& f) { f("DependencyStatus", DependencyStatus); }
};

}  // namespace varnholt
