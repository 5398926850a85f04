#include "base/time/Midnight.h"

#include "base/reactive/Merge.h"

namespace varnholt {

void Midnight::Await(Fn<void()> begin) {
  const TimeSpan left = DateTime::FromLocal(_clock.Today() + TimeSpan::FromDays(1)) - _clock.UtcNow();
  _waiting.Reset();
  _timer.StartFromNow(left.Ticks / TimeSpan::kPerSecond + 1);
  MergeAsUnit(_timer.IsExpired().IfTrue(), _clock.Changed())
      .First()
      .Subscribe(_waiting, [begin = std::move(begin)] { begin(); });
}

}  // namespace varnholt
