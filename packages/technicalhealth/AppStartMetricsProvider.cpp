#include "packages/technicalhealth/AppStartMetricsProvider.h"

#include <stdexcept>

namespace varnholt {

void AppStartMetricsProvider::MarkProgressionMilestone(AppStartProgression milestone) {
  const float now = _clock();
  switch (milestone) {
    case AppStartProgression::SplashScreenFinisished:
      if (_splashScreenTimeMs > 0 || _loadingScreen.IsRunning())
        return _log.Error(
            "[APP METRICS] Stopwatch is already running! MarkBlackScreenTime should only be called once and "
            "right after the first scene loads.");
      _splashScreenTimeMs = now;
      _log.Debug("[APP METRICS] Splash screen time measured: {0} ms.", now);
      return _loadingScreen.Resume(now);
    case AppStartProgression::PrivacyFlowStarted:
      _loadingScreen.Stop(now);
      _privacyFlow = {0, now};
      return;
    case AppStartProgression::PrivacyFlowFinished:
      _loadingScreen.Resume(now);
      _privacyFlowTimeMs = Finish(_privacyFlow, "Privacy flow");
      return;
    case AppStartProgression::LoadingScreenStarted:
      _loadingScreen = {0, now};
      return;
    case AppStartProgression::LoadingScreenFinished:
      _loadingScreenTimeMs = Finish(_loadingScreen, "Loading screen");
      return;
  }
  throw std::out_of_range("milestone: " + std::to_string(static_cast<std::int32_t>(milestone)));
}

float AppStartMetricsProvider::Finish(Stopwatch& stopwatch, const char* what) {
  if (!stopwatch.IsRunning()) {
    _log.Error("[APP METRICS] {0} stopwatch stopped before it started. Please check order of events!", what);
    return 0;
  }
  const float time = stopwatch.Stop(_clock());
  _log.Debug("[APP METRICS] {0} time measured: {1} ms.", what, time);
  return time;
}

}  // namespace varnholt
