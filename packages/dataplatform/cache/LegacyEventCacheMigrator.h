#pragma once
#include "packages/dataplatform/cache/EventCache.h"

namespace varnholt {

// All unsent events of an earlier version, in one file.
class LegacyEventCacheFile {
 public:
  LegacyEventCacheFile(std::filesystem::path file, ILogger& log) : _file(std::move(file)), _log(log) {}
  bool Exists() const { return exists(_file); }
  std::vector<EventDto> GetEvents() const;
  void Delete() { remove(_file); }

 private:
  const std::filesystem::path _file;
  ILogger& _log;
};

struct LegacyEventCacheMigrator {
  static void Execute(LegacyEventCacheFile& legacyEventCache, EventCache& eventCache);
};

}  // namespace varnholt
