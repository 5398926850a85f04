#pragma once
#include "base/random/NewId.h"
#include "base/reactive/Scheduler.h"
#include "engine/storage/PreferenceStore.h"
#include "platform/PlatformSettings.h"

namespace varnholt {

// Stands in for the phone's game service, which knows the player's name there. It asks for no password: on a
// server for others than one's own phones a real one must stand here.
class GameServicesSignIn {
 public:
  GameServicesSignIn(IDisposer& life, Scheduler& scheduler, PreferenceStore& preferences,
                     const PlatformSettings& settings)
      : _life(life), _scheduler(scheduler), _preferences(preferences), _settings(settings.SignIn) {}

  // Answers one frame later with the player's name, or with none.
  void Authenticate(Fn<void(const std::string& name)> answer) {
    _scheduler.NextFrame(
        _life, [this, answer = std::move(answer)]() mutable { answer(_settings.IsRefused ? "" : Name()); });
  }

 private:
  std::string Name() {
    if (!_settings.Account.empty()) return _settings.Account;
    if (!_preferences.Has(kOwnName)) _preferences.Set(kOwnName, NewId());
    return _preferences.Text(kOwnName);
  }

  static constexpr const char* kOwnName = "GameServices.Account";
  IDisposer& _life;
  Scheduler& _scheduler;
  PreferenceStore& _preferences;
  const SignInSettings& _settings;
};

}  // namespace varnholt
