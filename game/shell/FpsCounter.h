#pragma once
#include "base/app/IDispatcher.h"
#include "base/container/Context.h"
#include "base/performance/PerformanceMetricProvider.h"
#include "game/shell/BuildKind.h"
#include "game/shell/FpsCounterView.h"

namespace varnholt {

// Shows those who work on the game how many frames a second it makes: real ones, whatever game time does.
class FpsCounter final : public IInitializable {
 public:
  static inline bool RenderFps = true;

  FpsCounter(IDisposer& life, const Lazy<FpsCounterView>& view, const BuildKind& build,
             const IDispatcher& dispatcher, const PerformanceMetricProvider& loadingTimes)
      : _life(life), _view(view), _build(build), _dispatcher(dispatcher), _loadingTimes(loadingTimes) {}
  void Initialize() override {
    if (!_build.IsDebug) return;
    _view->SetFps(0);
    _dispatcher.EveryUpdate().Subscribe(_life, [this] { Count(); });
  }

 private:
  void Count() {
    ++_frames;
    _view->SetVisible(RenderFps);
    const float now = _loadingTimes.GetMillisecondsSinceStart(), elapsed = (now - _last) / 1000;
    if (elapsed < 0.2f) return;
    _view->SetFps(static_cast<int>(static_cast<float>(std::exchange(_frames, 0)) / elapsed));
    _last = now;
  }

  IDisposer& _life;
  const Lazy<FpsCounterView> _view;
  const BuildKind& _build;
  const IDispatcher& _dispatcher;
  const PerformanceMetricProvider& _loadingTimes;
  float _last = 0;
  int _frames = 0;
};

}  // namespace varnholt
