#pragma once
#include "packages/palomir/AuthenticationProvider.h"
#include "packages/palomir/PalomirPayloads.h"
#include "packages/palomir/RequestResult.h"

namespace varnholt {

struct PalomirNotInstalledException : PalomirException {
  using PalomirException::PalomirException;
};
struct PalomirInvalidAuthenticationIdException : PalomirException {
  using PalomirException::PalomirException;
};
struct PalomirInvalidNubeloIdException : PalomirException {
  using PalomirException::PalomirException;
};
struct PalomirNoResponseException : PalomirException {
  using PalomirException::PalomirException;
};

struct PalomirAccountConflictException : PalomirException {
  explicit PalomirAccountConflictException(const AccountsConflictResponsePayload& conflict)
      : PalomirException("Account for [" + conflict.authenticationProvider +
                         "] already linked to NubeloId [" + conflict.alreadyConnectedToPlayer + "]"),
        AuthProvider(EnumHelper<AuthenticationProvider>::Parse(conflict.authenticationProvider)
                         .value_or(AuthenticationProvider::google)),
        ExistingNubeloId(conflict.alreadyConnectedToPlayer) {}
  AuthenticationProvider AuthProvider;
  std::string ExistingNubeloId;
};

}  // namespace varnholt
