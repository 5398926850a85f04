#include "base/reactive/Timing.h"

namespace varnholt {

Observable<std::int64_t> Interval(Scheduler& scheduler, std::int64_t first, std::int64_t period) {
  return Create<std::int64_t>([&scheduler, first, period](IDisposer& life, const Observer<std::int64_t>& to) {
    scheduler.Every(life, first, period, [to, once = period <= 0, count = std::int64_t(0)]() mutable {
      to.OnNext(count++);
      if (once) to.OnCompleted();
    });
  });
}

}  // namespace varnholt
