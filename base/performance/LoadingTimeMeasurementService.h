#pragma once
#include <functional>

#include "base/app/IDispatcher.h"
#include "base/container/Context.h"
#include "base/reactive/ReactiveProperty.h"
#include "base/reactive/Subject.h"

namespace varnholt {

// How long players wait: from the start of the game until it can be played, and again whenever it loads anew.
class LoadingTimeMeasurementService final : public IInitializable {
 public:
  using Clock = std::function<float()>;  // milliseconds since the start
  LoadingTimeMeasurementService(Clock clock, const IReadOnlyReactiveProperty<bool>& initialized,
                                const IDispatcher& dispatcher, IDisposer& disposer);
  const Observable<float>& LoadingTimeMs() const { return _loadingTimeMs; }
  const Observable<Unit>& LoadingStarted() const { return _loadingStarted; }
  void Initialize() override;

 private:
  Clock _clock;
  IReadOnlyReactiveProperty<bool> _initialized;
  const IDispatcher& _dispatcher;
  IDisposer& _disposer;
  Subject<float> _loadingTimeMs;
  Subject<Unit> _loadingStarted;
  float _start = 0;
  bool _loading = true;
};

}  // namespace varnholt
