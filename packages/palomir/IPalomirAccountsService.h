#pragma once
#include <string>

#include "packages/palomir/AuthenticationProvider.h"
#include "packages/promises/IPromise.h"

namespace varnholt {

// Tells the server under which name the player has signed in.
class IPalomirAccountsService {
 public:
  virtual ~IPalomirAccountsService() = default;
  // A name that belongs to another player's number already brings that number here.
  virtual IPromise<> RegisterAccount(AuthenticationProvider provider,
                                     const std::string& authenticationId) = 0;
  virtual IPromise<> RegisterAccountConflictSafe(
      AuthenticationProvider provider,
      const std::string& authenticationId) = 0;  // such a one fails
};

}  // namespace varnholt
