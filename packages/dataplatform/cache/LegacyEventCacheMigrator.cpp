#include "packages/dataplatform/cache/LegacyEventCacheMigrator.h"

#include "engine/storage/Files.h"
#include "packages/dataplatform/cache/EventLines.h"

namespace varnholt {

std::vector<EventDto> LegacyEventCacheFile::GetEvents() const {
  return Exists() ? EventsFromLines(ReadFile(_file), _log) : std::vector<EventDto>();
}

// Killed in between, it begins anew at the next start: each event keeps its id, so none counts twice.
void LegacyEventCacheMigrator::Execute(LegacyEventCacheFile& legacyEventCache, EventCache& eventCache) {
  for (const EventDto& event : legacyEventCache.GetEvents()) eventCache.Append(event);
  legacyEventCache.Delete();
}

}  // namespace varnholt
