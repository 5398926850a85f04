#include "base/time/Midnight.h"

namespace varnholt {

void Midnight::Await(Fn<void()> begin) {
  const DateTime now = _clock.UtcNow();
  const TimeSpan left = DateTime::FromLocal(now.LocalDate() + TimeSpan::FromDays(1)) - now;
  _waiting.Reset();
  _timer.StartFromNow(left.Ticks / TimeSpan::kPerSecond + 1);
  _timer.IsExpired().IfTrue().First().Subscribe(_waiting, [begin = std::move(begin)] { begin(); });
}

}  // namespace varnholt
