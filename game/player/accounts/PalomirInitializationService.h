#pragma once
#include "base/container/IInitializable.h"
#include "base/network/INetworkConnectionProvider.h"
#include "base/reactive/Merge.h"
#include "game/shell/ISessionService.h"
#include "packages/palomir/IPalomirInstallationService.h"

namespace varnholt {

// Asks for the player's number as soon as there is a network, and again with each session until there is one.
class PalomirInitializationService final : public IInitializable {
 public:
  PalomirInitializationService(IDisposer& life, IPalomirInstallationService& installation,
                               const ISessionService& sessions, const INetworkConnectionProvider& network)
      : _life(life), _installation(installation), _sessions(sessions), _network(network) {}
  void Initialize() override {
    MergeAsUnit(_sessions.OnSessionStart(), _network.IsConnected(), _installation.IsInstalled())
        .Subscribe(_life, [this] {
          if (_network.IsConnected().Value() && !_installation.IsInstalled().Value())
            _installation.Install().Handle([] {});  // the log has the reason already
        });
  }

 private:
  IDisposer& _life;
  IPalomirInstallationService& _installation;
  const ISessionService& _sessions;
  const INetworkConnectionProvider& _network;
};

}  // namespace varnholt
