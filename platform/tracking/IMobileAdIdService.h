#pragma once
#include <string>

#include "packages/promises/IPromise.h"

namespace varnholt {

// The number by which advertisers know this device.
class IMobileAdIdService {
 public:
  virtual ~IMobileAdIdService() = default;
  // Rejected where there is none, or where the player doesn't want to be followed.
  virtual IPromise<std::string> GetAdId() = 0;
};

}  // namespace varnholt
