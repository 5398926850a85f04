#include "packages/dataplatform/cache/EventLines.h"

#include <algorithm>

#include "base/records/JsonRecord.h"

namespace varnholt {

std::vector<EventDto> EventsFromLines(std::string_view text, ILogger& log) {
  std::vector<EventDto> events;
  while (!text.empty()) {
    const std::string_view line = text.substr(0, text.find('\n'));
    text.remove_prefix(std::min(line.size() + 1, text.size()));
    if (line.empty() || line == "null") continue;
    try {
      events.push_back(FromJson<EventDto>(line));
    } catch (...) {
      log.Error(Exception::Current(),
                "Error encountered when deserializing event from cache, possible data corruption");
    }
  }
  return events;
}

}  // namespace varnholt
