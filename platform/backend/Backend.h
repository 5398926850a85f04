#pragma once
#include <string>

namespace varnholt {

// The servers behind the game: accounts, savegames and what the game reports. Each has its own path there.
struct Backend {
  std::string Address;  // such as http://127.0.0.1:8090, without a slash at its end
  std::string ApiKey;   // what all of them ask for as "Authorization"
};

}  // namespace varnholt
