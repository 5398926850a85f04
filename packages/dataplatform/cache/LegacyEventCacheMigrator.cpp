#include "packages/dataplatform/cache/LegacyEventCacheMigrator.h"

#include "engine/storage/Files.h"
#include "packages/dataplatform/cache/EventLines.h"

namespace varnholt {

std::vector<EventDto> LegacyEventCacheFile::GetEvents() const {
  return Exists() ? EventsFromLines(ReadFile(_file), _log) : std::vector<EventDto>();
}

// Killed in between, or where the disk is full, it begins anew at the next start: each event keeps its id, so
// none counts twice.
void LegacyEventCacheMigrator::Execute(LegacyEventCacheFile& legacyEventCache, EventCache& eventCache) {
  for (const EventDto& event : legacyEventCache.GetEvents()) eventCache.Append(event);
  if (!eventCache.Settle()) throw std::runtime_error("The disk doesn't take all events");
  legacyEventCache.Delete();
}

}  // namespace varnholt
