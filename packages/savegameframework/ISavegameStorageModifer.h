#pragma once
#include <string>

namespace varnholt {

// Puts a savegame from elsewhere in the place of the running one.
class ISavegameStorageModifer {
 public:
  virtual ~ISavegameStorageModifer() = default;
  // Of any version, packed or plain. False when it can't be loaded: the game then goes on with the one it
  // has.
  virtual bool ReplaceLocal(const std::string& savegameJson) = 0;
};

}  // namespace varnholt
