#pragma once
#include <cstdint>

namespace varnholt {

// The servers that a build talks to.
enum class BackendConfiguration : std::int32_t { Experimental = 0, Development = 1, Production = 2 };

// What this build of the game calls itself.
struct ClientVersion {
  static constexpr const char *Version = "1.7.0", *Build = "54";
  static constexpr const char* BundleIdentifier = "com.zudirezavod.varnholt";
  static constexpr BackendConfiguration Backend = BackendConfiguration::Development;
};

}  // namespace varnholt
