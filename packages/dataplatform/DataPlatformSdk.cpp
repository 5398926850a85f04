#include "packages/dataplatform/DataPlatformSdk.h"

#include <algorithm>

#include "packages/dataplatform/cache/LegacyEventCacheMigrator.h"

namespace varnholt {

DataPlatformSdk::DataPlatformSdk(const std::filesystem::path& persistentData, IDisposer& life,
                                 const Surroundings& around)
    : _cache(std::make_shared<EventCache>(
          persistentData / around.Config.EventCacheRelativeDirectory,
          std::min<std::int32_t>(around.Config.EventCacheMaxBatchSize, EventDto::kMostSentTogether),
          around.Log)),
      _worker(around.Time),
      _queue(_cache, _worker, life, around) {
  PlayerPrefsManager& preferences = around.Preferences;
  preferences.SetSequenceNumber(std::max(preferences.SequenceNumber(), _cache->NextNumber()));
  if (around.Config.LegacyEventCacheFileName.empty()) return;
  const std::filesystem::path legacy = persistentData / around.Config.LegacyEventCacheFileName;
  if (!exists(legacy)) return;
  _worker
      .Run([cache = _cache, legacy, &log = around.Log] {
        LegacyEventCacheFile file(legacy, log);
        LegacyEventCacheMigrator::Execute(file, *cache);
      })
      .Handle(life, [&log = around.Log](const Exception& error) {
        log.Error(error, "The events of an earlier version must wait for the next start");
      });
}

}  // namespace varnholt
