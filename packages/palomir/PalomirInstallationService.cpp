#include "packages/palomir/PalomirInstallationService.h"

#include "base/text/StringExtensions.h"
#include "packages/palomir/PalomirExceptions.h"
#include "packages/promises/Promise.h"

namespace varnholt {

PalomirInstallationService::PalomirInstallationService(InstallationRequestPayload device, IDisposer& life,
                                                       IPalomirLogger& log, PalomirConnection& connection,
                                                       NubeloIdStorage& storage)
    : _device(std::move(device)),
      _life(life),
      _log(log),
      _connection(connection),
      _storage(storage),
      _isInstalled(!IsBlank(storage.Get())),
      _nubeloId(storage.Get()) {
  _log.Info("Palomir initialized with | {0}: {1} | {2}: {3}", "IsInstalled", _isInstalled.Value(), "NubeloId",
            _nubeloId.Value());
}

IPromise<> PalomirInstallationService::Install() {
  if (_isInstalled.Value() && !IsBlank(_nubeloId.Value())) {
    _log.Info("Already installed with NubeloId: {0}", _nubeloId.Value());
    return Promise::Resolve();
  }
  if (_installation && _installation.Object()->IsPending()) return _installation;
  return _installation = Promise::Create([&](const IResolver<>& resolver) {
           const auto fail = [this, resolver](const Exception& error) {
             _log.Error(error, error.Message());
             resolver.Reject(error);
           };
           _connection.Install(_device)
               .OnSuccess(_life,
                          [this, resolver, fail](const auto& result) {
                            try {
                              Take(result->Response);
                            } catch (const PalomirException&) {
                              return fail(Exception::Current());
                            }
                            resolver.Resolve();
                          })
               .OnError(_life, fail);
         });
}

void PalomirInstallationService::Take(const std::optional<InstallationResponsePayload>& answer) {
  if (!answer) throw PalomirNoResponseException("InstallationResponsePayload is NULL");
  if (IsBlank(answer->nubeloId)) throw PalomirInvalidNubeloIdException("nubeloId is NULL");
  OverrideNubeloId(answer->nubeloId);
  _log.Info("Installation SUCCESS! NubeloId: {0}", answer->nubeloId);
}

void PalomirInstallationService::OverrideNubeloId(const std::string& nubeloId) {
  _storage.Store(nubeloId);
  _nubeloId.Set(nubeloId);
  _isInstalled.Set(true);
}

}  // namespace varnholt
