#include "base/reactive/CallbackScope.h"

namespace varnholt {

void CallbackScope::Empty() {
  ++depth;
  for (std::size_t i = 0; i < bin.size(); ++i) {  // by index, as destroying may add more
    const auto destroy = std::move(bin[i]);
    try {
      destroy();
    } catch (...) {
      Failed();
    }
  }
  bin.clear();
  --depth;
}

}  // namespace varnholt
