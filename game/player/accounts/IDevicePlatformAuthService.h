#pragma once
#include <string>

#include "base/reactive/ReactiveProperty.h"
#include "packages/palomir/AuthenticationProvider.h"
#include "packages/promises/IPromise.h"

namespace varnholt {

// Whether the player has signed in to the device's game service, and under which name.
class IDevicePlatformAuthService {
 public:
  virtual ~IDevicePlatformAuthService() = default;
  virtual const IReadOnlyReactiveProperty<bool>& IsAuthenticated() const = 0;
  virtual const IReadOnlyReactiveProperty<std::string>& AuthenticationId() const = 0;  // empty: signed out
  virtual AuthenticationProvider AuthProvider() const = 0;
  virtual std::string PlayerName() const = 0;  // as the player wrote it
  virtual bool CanSwitchPlayer() const = 0;    // false where the phone itself knows who plays

  // Silently it uses the name that was chosen before; otherwise the player may be asked.
  virtual IPromise<> Authenticate(bool silent) = 0;
  virtual void Logout() = 0;
  virtual bool GetHasUserOptedOut() const = 0;
  virtual void AutoAuthenticate() = 0;
};

}  // namespace varnholt
