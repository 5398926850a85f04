#pragma once

namespace varnholt {

// What this build of the game calls itself.
struct ClientVersion {
  static constexpr const char *Version = "1.7.0", *Build = "54";
};

}  // namespace varnholt
