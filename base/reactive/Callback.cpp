#include "base/reactive/Callback.h"

namespace varnholt {

void Callback::Empty() {
  ++depth;
  for (std::size_t i = 0; i < bin.size(); ++i) {  // what goes may send more after it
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
