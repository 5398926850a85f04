#include "packages/palomir/PalomirAccountsService.h"

#include <algorithm>

#include "base/text/StringExtensions.h"
#include "packages/palomir/PalomirExceptions.h"
#include "packages/promises/Promise.h"

namespace varnholt {
namespace {

// What game services call a player whom they don't know.
constexpr std::string_view kNobody[] = {"Unavailable Player Identification", "UnknownID"};
constexpr std::ptrdiff_t kShortest = 5;

// As the services count: a letter beyond the first 65536 is two.
std::ptrdiff_t LengthOf(std::string_view utf8) {
  return std::ranges::count_if(utf8, [](char c) { return (c & 0xC0) != 0x80; }) +
         std::ranges::count_if(utf8, [](char c) { return (c & 0xF8) == 0xF0; });
}

void Check(const std::string& id) {
  using Invalid = PalomirInvalidAuthenticationIdException;
  if (IsBlank(id)) throw Invalid("authenticationId is empty");
  if (std::ranges::count(kNobody, id)) throw Invalid("authenticationId is invalid (" + id + ")");
  if (LengthOf(id) < kShortest) throw Invalid("authenticationId is too short (" + id + ")");
}

}  // namespace

IPromise<> PalomirAccountsService::Register(AuthenticationProvider provider, const std::string& id,
                                            bool autoSwitch) {
  return Promise::Create([&](const IResolver<>& resolver) {
    if (!_installation.IsInstalled().Value()) throw PalomirNotInstalledException("No NubeloId available");
    Check(id);
    _newestId = id;
    _connection.RegisterAuthenticationProvider(_installation.NubeloId().Value(), provider, id)
        .OnSuccess(_life,
                   [this, resolver] {
                     _log.Info("Palomir and AuthProvider accounts linked successfully!");
                     resolver.Resolve();
                   })
        .OnError(_life, [this, id, resolver, autoSwitch](const Exception& error) {
          OnAccountsError(error, id, autoSwitch, resolver);
        });
  });
}

void PalomirAccountsService::OnAccountsError(const Exception& error, const std::string& id, bool autoSwitch,
                                             const IResolver<>& resolver) {
  const auto* answer = error.As<PalomirRequestException>();
  if (!answer || answer->ResponseCode != ResponseCodes::Conflict_409 || IsBlank(*answer->Response))
    return Fail(error, resolver);
  std::string existingId;
  try {
    existingId = NumberInConflict(*answer->Response, autoSwitch);
  } catch (const std::exception& reason) {
    _log.Error(Exception::Current(), reason.what());
    return Fail(error, resolver);
  }
  SwitchNubeloId(existingId, id, resolver);
}

std::string PalomirAccountsService::NumberInConflict(const std::string& response, bool autoSwitch) const {
  const auto conflict = FromJson<AccountsConflictResponsePayload>(response);
  if (IsBlank(conflict.alreadyConnectedToPlayer))
    throw PalomirNotInstalledException("Accounts conflict detected, but existent NubeloId was NULL");
  if (!autoSwitch) throw PalomirAccountConflictException(conflict);
  return conflict.alreadyConnectedToPlayer;
}

void PalomirAccountsService::SwitchNubeloId(const std::string& existingId, const std::string& id,
                                            const IResolver<>& resolver) {
  const std::string current = _installation.NubeloId().Value();
  _log.Info("Palomir Accounts conflict detected! Switching Accounts\nFrom: {0}\nTo: {1}", current,
            existingId);
  _connection.TrackAccountSwitch(current, existingId)
      .OnSuccess(_life,
                 [this, existingId, id, resolver] {
                   if (id != _newestId)
                     return Fail(Exception::Make<PalomirException>("Somebody else has signed in meanwhile"),
                                 resolver);
                   _installation.OverrideNubeloId(existingId);
                   _log.Info("Palomir Accounts switched successfully! CurrentId: {0}", existingId);
                   resolver.Resolve();
                 })
      .OnError(_life, [this, resolver](const Exception& error) { Fail(error, resolver); });
}

void PalomirAccountsService::Fail(const Exception& error, const IResolver<>& resolver) {
  _log.Error(error, error.Message());
  resolver.Reject(error);
}

}  // namespace varnholt
