#pragma once
#include "base/container/IInitializable.h"
#include "base/container/Serves.h"
#include "base/logging/IMVPLogger.h"
#include "base/network/INetworkConnectionProvider.h"
#include "base/reactive/Merge.h"
#include "game/player/accounts/IDevicePlatformAuthService.h"
#include "packages/palomir/IPalomirAccountLinkService.h"
#include "packages/palomir/IPalomirAccountsService.h"
#include "packages/palomir/IPalomirInstallationService.h"
#include "packages/remoteaccess/ExpectedFailure.h"

namespace varnholt {

// Links the player's number with the name that was signed in, as soon as there are both, and a network.
class PalomirAccountLinkService final : public IPalomirAccountLinkService, public IInitializable {
 public:
  using Interfaces = Serves<IPalomirAccountLinkService>;
  PalomirAccountLinkService(IDisposer& life, IMVPLogger& log, const IPalomirInstallationService& installation,
                            IPalomirAccountsService& accounts, const IDevicePlatformAuthService& signIn,
                            const INetworkConnectionProvider& network)
      : _life(life),
        _log(log),
        _installation(installation),
        _accounts(accounts),
        _signIn(signIn),
        _network(network) {}

  void Initialize() override {
    MergeAsUnit(_network.IsConnected(), _installation.IsInstalled(), _signIn.AuthenticationId())
        .Subscribe(_life, [this] {
          if (_network.IsConnected().Value() && _installation.IsInstalled().Value() &&
              !_signIn.AuthenticationId().Value().empty())
            LinkAccounts();
        });
  }
  IPromise<> LinkAccounts() override {
    return _accounts.RegisterAccount(_signIn.AuthProvider(), _signIn.AuthenticationId().Value())
        .Handle(_life, [this](const Exception& error) {
          if (!IsExpectedFailure(error)) _log.Error(error, error.Message());
        });
  }

 private:
  IDisposer& _life;
  IMVPLogger& _log;
  const IPalomirInstallationService& _installation;
  IPalomirAccountsService& _accounts;
  const IDevicePlatformAuthService& _signIn;
  const INetworkConnectionProvider& _network;
};

}  // namespace varnholt
