#pragma once
#include "packages/promises/IPromise.h"

namespace varnholt {

// Joins the player's number with the name under which the player has signed in on this device.
class IPalomirAccountLinkService {
 public:
  virtual ~IPalomirAccountLinkService() = default;
  virtual IPromise<> LinkAccounts() = 0;
};

}  // namespace varnholt
