#pragma once
#include <string>

#include "packages/palomir/AuthenticationProvider.h"
#include "packages/promises/IPromise.h"

namespace varnholt {

// Tells the server under which name the player has signed in.
class IPalomirAccountsService {
 public:
  virtual ~IPalomirAccountsService() = default;
  // When the name belongs to another player's number already, this device goes on under that number.
  virtual IPromise<> RegisterAccount(AuthenticationProvider provider,
                                     const std::string& authenticationId) = 0;
  // Fails in that case.
  virtual IPromise<> RegisterAccountConflictSafe(AuthenticationProvider provider,
                                                 const std::string& authenticationId) = 0;
};

}  // namespace varnholt
