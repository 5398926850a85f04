#include "game/shell/BuildKind.h"

namespace varnholt {

bool BuildKind::OfThisProgram() {
#ifdef VARNHOLT_DEBUG
  return true;
#else
  return false;
#endif
}

}  // namespace varnholt
