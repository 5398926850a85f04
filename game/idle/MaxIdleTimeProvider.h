#pragma once
#include <cstdint>

#include "base/reactive/ReactiveProperty.h"

namespace varnholt {

// How long ships work on without the player. Longer times will be sold, so ask each time.
class MaxIdleTimeProvider {
 public:
  static constexpr std::int64_t kDefaultIdleTime = 7200;  // seconds
  const IReadOnlyReactiveProperty<std::int64_t>& MaxIdleTime() const { return _maxIdleTime; }

 private:
  ReactiveProperty<std::int64_t> _maxIdleTime{kDefaultIdleTime};
};

}  // namespace varnholt
