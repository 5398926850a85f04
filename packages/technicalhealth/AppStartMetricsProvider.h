#pragma once
#include <cstdint>
#include <functional>
#include <optional>

#include "base/logging/ILogger.h"

namespace varnholt {

enum class AppStartProgression : std::int32_t {
  SplashScreenFinisished = 0,
  PrivacyFlowStarted = 1,
  PrivacyFlowFinished = 2,
  LoadingScreenStarted = 3,
  LoadingScreenFinished = 4
};

// How long a player waits for the game: until its first scene, for the questions about data, and while it
// loads. Whoever leads through the start marks how far it has come; this game's own start measures only the
// loading, with LoadingTimeMeasurementService. All in milliseconds, 0 until they are known.
class AppStartMetricsProvider {
 public:
  using Clock = std::function<float()>;  // real milliseconds since the start
  AppStartMetricsProvider(Clock clock, ILogger& log) : _clock(std::move(clock)), _log(log) {}

  void MarkProgressionMilestone(AppStartProgression milestone);  // throws at an unknown one
  float SplashScreenTimeMs() const { return _splashScreenTimeMs; }
  float PrivacyFlowTimeMs() const { return _privacyFlowTimeMs; }
  float LoadingScreenTimeMs() const { return _loadingScreenTimeMs; }  // without the questions

 private:
  struct Stopwatch {
    bool IsRunning() const { return since.has_value(); }
    void Resume(float now) {
      if (!since) since = now;
    }
    float Stop(float now) {
      if (since) elapsed += now - *since;
      since.reset();
      return elapsed;
    }
    float elapsed = 0;
    std::optional<float> since;
  };
  float Finish(Stopwatch& stopwatch, const char* what);

  const Clock _clock;
  ILogger& _log;
  float _splashScreenTimeMs = 0, _privacyFlowTimeMs = 0, _loadingScreenTimeMs = 0;
  Stopwatch _loadingScreen, _privacyFlow;
};

}  // namespace varnholt
