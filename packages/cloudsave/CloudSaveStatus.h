#pragma once
#include <cstdint>

namespace varnholt {

// How the island here and the one in the cloud stand to each other.
enum class CloudSaveStatus : std::int32_t {
  Synced = 0,
  Syncing = 1,
  Conflict = 2,  // they differ, and the player has to choose
  Error = 3
};

}  // namespace varnholt
