/*
 * Times each wait from the moment the game stops being ready to the late frame that finds it ready
 * again.
 */
#include "base/performance/LoadingTimeMeasurementService.h"

namespace varnholt {

LoadingTimeMeasurementService::LoadingTimeMeasurementService(
    Clock clock, const IReadOnlyReactiveProperty<bool>& initialized, const IDispatcher& dispatcher,
    IDisposer& disposer)
    : _clock(std::move(clock)), _initialized(initialized), _dispatcher(dispatcher), _disposer(disposer) {}

void LoadingTimeMeasurementService::Initialize() {
  _initialized.Subscribe(_disposer, [this](bool initialized) {
    // _loading begins as true and _start as 0, so the first wait counts from the clock's zero and
    // isn't announced.
    if (initialized || _loading) return;
    _loading = true;
    _start = _clock();
    _loadingStarted.OnNext();
  });
  // The frame in which the game gets ready still belongs to the wait.
  _dispatcher.EveryLateFrame().Subscribe(_disposer, [this] {
    if (!_loading || !_initialized.Value()) return;
    _loading = false;
    _loadingTimeMs.OnNext(_clock() - _start);
  });
}

}  // namespace varnholt
