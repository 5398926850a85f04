#include "game/player/accounts/DevicePlatformAuthService.h"

#include "base/text/StringExtensions.h"
#include "packages/dataplatform/payloads/SocialInteractionEventPayload.h"
#include "packages/promises/Promise.h"

namespace varnholt {

DevicePlatformAuthService::DevicePlatformAuthService(IDisposer& life, GameServicesSignIn& service,
                                                     IPlayerPrefs& prefs, const IDataPrivacyService& privacy,
                                                     IAnalyticsBus& bus, IMVPLogger& log)
    : _life(life), _service(service), _prefs(prefs), _privacy(privacy), _log(log) {
  _authenticationId.Subscribe(life, [this, &bus](const std::string& id) {
    _isAuthenticated.Set(!IsBlank(id));
    if (!_isAuthenticated.Value()) return;
    const std::string platform = EnumHelper<AuthenticationProvider>::NameOf(AuthProvider());
    bus.Publish(SocialInteractionEventPayload{
        "SocialLogin", std::map<std::string, JsonText>{{"Platform", AsJson(platform)}}});
  });
}

// Not before the player has answered: that service learns who plays what.
void DevicePlatformAuthService::Initialize() {
  _privacy.IsStatusAvailable().IfTrue().First().Subscribe(_life, [this] {
    if (!_isAuthenticated.Value()) AutoAuthenticate();
  });
}

IPromise<> DevicePlatformAuthService::Authenticate(bool silent) {
  return Promise::Create([&](const IResolver<>& resolver) {
    _service.Authenticate(silent, [this, resolver](const std::string& id) {
      _prefs.SetPlayGamesHasOptedOut(id.empty());
      _authenticationId.Set(id);
      if (id.empty())
        resolver.Reject(Exception::Make<std::runtime_error>("Device Platform Auth Failed"));
      else
        resolver.Resolve();
    });
  });
}

void DevicePlatformAuthService::Logout() {
  if (_isAuthenticated.Value())
    _prefs.SetPlayGamesHasOptedOut(true);
  else
    _log.Error("Trying to logout Google Play, but player isn't logged in");
  _service.SignOut();
  _authenticationId.Set("");
}

void DevicePlatformAuthService::AutoAuthenticate() {
  Authenticate(true).Handle([] {});  // the player may sign in later
}

}  // namespace varnholt
