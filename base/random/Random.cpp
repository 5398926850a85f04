/*
 * Fills the pattern of a version 4 GUID with digits drawn from the given provider, so equal draws
 * give equal ids.
 */
#include "base/random/Random.h"

namespace varnholt {

std::string NewGuid(IRandomRangeProvider& luck) {
  std::string guid = "xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx";
  for (char& c : guid) {
    if (c == 'x') c = "0123456789abcdef"[luck.Range(0, 16)];
    if (c == 'y') c = "89ab"[luck.Range(0, 4)];
  }
  return guid;
}

}  // namespace varnholt
