#pragma once
#include "base/container/Serves.h"
#include "packages/palomir/IPalomirInstallationService.h"
#include "packages/palomir/IPalomirLogger.h"
#include "packages/palomir/NubeloIdStorage.h"
#include "packages/palomir/PalomirConnection.h"

namespace varnholt {

class PalomirInstallationService final : public IPalomirInstallationService {
 public:
  using Interfaces = Serves<IPalomirInstallationService>;
  PalomirInstallationService(InstallationRequestPayload device, IDisposer& life, IPalomirLogger& log,
                             PalomirConnection& connection, NubeloIdStorage& storage);

  const IReadOnlyReactiveProperty<bool>& IsInstalled() const override { return _isInstalled; }
  const IReadOnlyReactiveProperty<std::string>& NubeloId() const override { return _nubeloId; }
  IPromise<> Install() override;
  void OverrideNubeloId(const std::string& nubeloId) override;

 private:
  void Take(const std::optional<InstallationResponsePayload>& answer);

  const InstallationRequestPayload _device;
  IDisposer& _life;
  IPalomirLogger& _log;
  PalomirConnection& _connection;
  NubeloIdStorage& _storage;
  IPromise<> _installation;  // the last one, for all who ask while it is under way
  ReactiveProperty<bool> _isInstalled;
  ReactiveProperty<std::string> _nubeloId;
};

}  // namespace varnholt
