#pragma once
#include "base/container/IInitializable.h"
#include "base/container/Serves.h"
#include "base/logging/IMVPLogger.h"
#include "engine/storage/IPlayerPrefs.h"
#include "game/player/accounts/IDevicePlatformAuthService.h"
#include "game/reports/analytics/IAnalyticsBus.h"
#include "packages/dataprivacy/IDataPrivacyService.h"
#include "platform/signin/GameServicesSignIn.h"

namespace varnholt {

class DevicePlatformAuthService final : public IDevicePlatformAuthService, public IInitializable {
 public:
  using Interfaces = Serves<IDevicePlatformAuthService>;
  DevicePlatformAuthService(IDisposer& life, GameServicesSignIn& service, IPlayerPrefs& prefs,
                            const IDataPrivacyService& privacy, IAnalyticsBus& bus, IMVPLogger& log);
  void Initialize() override;

  const IReadOnlyReactiveProperty<bool>& IsAuthenticated() const override { return _isAuthenticated; }
  const IReadOnlyReactiveProperty<std::string>& AuthenticationId() const override {
    return _authenticationId;
  }
  AuthenticationProvider AuthProvider() const override { return AuthenticationProvider::google; }
  std::string PlayerName() const override { return _service.PlayerName(); }
  bool CanSwitchPlayer() const override { return _service.AsksForName(); }
  IPromise<> Authenticate(bool silent) override;
  void Logout() override;
  bool GetHasUserOptedOut() const override { return _prefs.PlayGamesHasOptedOut(); }
  void AutoAuthenticate() override;

 private:
  IDisposer& _life;
  GameServicesSignIn& _service;
  IPlayerPrefs& _prefs;
  const IDataPrivacyService& _privacy;
  IMVPLogger& _log;
  ReactiveProperty<std::string> _authenticationId;
  ReactiveProperty<bool> _isAuthenticated;
};

}  // namespace varnholt
