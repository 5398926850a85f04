#pragma once
#include <filesystem>
#include <functional>
#include <vector>

#include "base/logging/ILogger.h"
#include "packages/promises/Worker.h"

namespace varnholt {

// What the game takes of the device's storage, measured once after the start. All in megabytes, 0 until then.
class StorageStats {
 public:
  // The phone's own figures in bytes: app, cache, data, external cache. It is asked on the worker.
  using Query = std::function<std::vector<std::int64_t>()>;
  StorageStats(IDisposer& life, Worker& worker, ILogger& log, const std::filesystem::path& persistentData,
               const Query& queryStorageStats);

  float CurrentPersistentDataSize() const { return _persistentData; }
  float CurrentAndroidAppSize() const { return _android[0]; }
  float CurrentAndroidCacheSize() const { return _android[1]; }
  float CurrentAndroidDataSize() const { return _android[2]; }
  float CurrentAndroidExternalCacheSize() const { return _android[3]; }

 private:
  float _persistentData = 0;
  float _android[4] = {};
};

// Of all files in it, in bytes. What is gone or can't be read by the time it is looked at counts nothing.
std::uintmax_t GetDirectorySize(const std::filesystem::path& folder);

}  // namespace varnholt
