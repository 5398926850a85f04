#pragma once
#include "base/reactive/Scheduler.h"
#include "platform/SdkCalls.h"

namespace varnholt {

// Stands in for a social network that counts what its members play. Nothing leaves the computer.
class SocialSdk {
 public:
  SocialSdk(IDisposer& life, Scheduler& time) : _life(life), _time(time) {}

  void LimitAppEventUsage(bool limit) { Calls.Add("LimitAppEventUsage", limit); }
  bool IsInitialized() const { return _isInitialized; }
  void ActivateApp() { Calls.Add("ActivateApp"); }
  // It may cover the game with a window of its own, and says whether the game is shown.
  void Init(Fn<void()> onInitComplete, Fn<void(bool isGameShown)> onHideGame) {
    Calls.Add("Init");
    HideGame = std::move(onHideGame);
    _time.NextFrame(_life, [this, done = std::move(onInitComplete)] {
      _isInitialized = true;
      done();
    });
  }
  void SetAutoLogAppEvents(bool enabled) { Calls.Add("SetAutoLogAppEvents", enabled); }
  void SetAdvertiserIdCollection(bool enabled) { Calls.Add("SetAdvertiserIdCollection", enabled); }
  void SetAdvertiserTracking(bool enabled) { Calls.Add("SetAdvertiserTracking", enabled); }
  void SetDataProcessingOptions(const std::vector<std::string>& options, std::int32_t country,
                                std::int32_t state) {
    Calls.Add("SetDataProcessingOptions", options.empty() ? "-" : options.front(), country, state);
  }

  SdkCalls Calls;
  Fn<void(bool isGameShown)> HideGame;

 private:
  IDisposer& _life;
  Scheduler& _time;
  bool _isInitialized = false;
};

}  // namespace varnholt
