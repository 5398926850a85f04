#pragma once
#include <string>

#include "base/reactive/ReactiveProperty.h"

namespace varnholt {

// What a player who asks for help reads out.
class IUserInfoService {
 public:
  virtual ~IUserInfoService() = default;
  // Version, build and account.
  virtual const IReadOnlyReactiveProperty<std::string>& GenerateUserId() const = 0;
  virtual std::string SavegameId() const = 0;
};

}  // namespace varnholt
