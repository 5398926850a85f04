#pragma once
#include "packages/palomir/PalomirConfig.h"

namespace varnholt {

// Where the servers behind the game are.
struct BackendSettings {
  std::string Address;  // such as https://harbour.example.org; without one the game brings its own server
  std::string ApiKey = "varnholt";  // tells them that it is this game that asks; it opens nobody's island
  RemoteAccessConfig RemoteAccess;
  void Tell(Fields& f) {
    f("Address", Address);
    f("ApiKey", ApiKey);
    f("RemoteAccess", RemoteAccess);
  }
};

}  // namespace varnholt
