#pragma once
#include <functional>
#include <vector>

#include "base/container/Lazy.h"
#include "base/reactive/CustomLifecycle.h"
#include "base/reactive/Scheduler.h"
#include "engine/storage/PreferenceStore.h"
#include "platform/PlatformSettings.h"
#include "platform/signin/SignInView.h"

namespace varnholt {

// Stands in for the phone's game service, which knows the player's name there. It asks for no password: where
// strangers use the same server, a real service must take its place.
class GameServicesSignIn {
 public:
  using Answer = std::function<void(const std::string& id)>;
  GameServicesSignIn(IDisposer& life, Scheduler& time, PreferenceStore& preferences,
                     const PlatformSettings& settings, const Lazy<SignInView>& view)
      : _life(life),
        _asking(life),
        _time(time),
        _preferences(preferences),
        _settings(settings.SignIn),
        _view(view) {}

  // Answers with the player's id there, or with none; never at once. Silently it knows only who has signed in
  // before, otherwise it asks.
  void Authenticate(bool silent, const Answer& answer);
  void SignOut();
  std::string PlayerName() const;  // of who is signed in
  bool AsksForName() const { return _settings.Account.empty() && !_settings.IsRefused; }

 private:
  void Ask(const Answer& answer);
  void Choose(const std::string& name);
  void Close(const Answer& answer, const std::string& name);
  std::vector<std::string> Names() const;  // of all who have signed in here, the last one first

  IDisposer& _life;
  CustomLifecycle _asking;
  Scheduler& _time;
  PreferenceStore& _preferences;
  const SignInSettings& _settings;
  const Lazy<SignInView> _view;
  std::string _name;  // chosen or written so far
};

}  // namespace varnholt
