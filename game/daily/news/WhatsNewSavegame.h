#pragma once
#include <map>
#include <string>

#include "base/records/Fields.h"

namespace varnholt {

// Which news the player has seen.
struct WhatsNewSavegame {
  bool IsAppFreshInstalled = false;
  std::map<std::string, bool> SeenUpdates;
  void Tell(Fields& f) {
    f("IsAppFreshInstalled", IsAppFreshInstalled);
    f("SeenUpdates", SeenUpdates);
  }
};

}  // namespace varnholt
