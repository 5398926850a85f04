#pragma once
#include "base/records/Fields.h"

namespace varnholt {

// Who has signed in to the phone. Two phones with the same name have the same player.
struct SignInSettings {
  std::string Account;     // such as anna@shore; without one the player is asked
  bool IsRefused = false;  // the player says no
  void Tell(Fields& f) {
    f("Account", Account);
    f("IsRefused", IsRefused);
  }
};

}  // namespace varnholt
