#pragma once
#include "base/container/Serves.h"
#include "packages/palomir/IPalomirAccountsService.h"
#include "packages/palomir/IPalomirInstallationService.h"
#include "packages/palomir/PalomirConnection.h"

namespace varnholt {

class PalomirAccountsService final : public IPalomirAccountsService {
 public:
  using Interfaces = Serves<IPalomirAccountsService>;
  PalomirAccountsService(IDisposer& life, IPalomirLogger& log, PalomirConnection& connection,
                         IPalomirInstallationService& installation)
      : _life(life), _log(log), _connection(connection), _installation(installation) {}

  IPromise<> RegisterAccount(AuthenticationProvider provider, const std::string& authenticationId) override {
    return Register(provider, authenticationId, true);
  }
  IPromise<> RegisterAccountConflictSafe(AuthenticationProvider provider,
                                         const std::string& authenticationId) override {
    return Register(provider, authenticationId, false);
  }

 private:
  IPromise<> Register(AuthenticationProvider provider, const std::string& id, bool autoSwitch);
  void OnAccountsError(const Exception& error, const std::string& id, bool autoSwitch,
                       const IResolver<>& resolver);
  // The other player's number; throws when there is none, or when it isn't wanted.
  std::string NumberInConflict(const std::string& response, bool autoSwitch) const;
  void SwitchNubeloId(const std::string& existingId, const std::string& id, const IResolver<>& resolver);
  void Fail(const Exception& error, const IResolver<>& resolver);

  IDisposer& _life;
  IPalomirLogger& _log;
  PalomirConnection& _connection;
  IPalomirInstallationService& _installation;
  std::string _newestId;  // who has signed in last: a silent server may answer long after that
};

}  // namespace varnholt
