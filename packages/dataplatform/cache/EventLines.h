#pragma once
#include <string_view>
#include <vector>

#include "base/logging/ILogger.h"
#include "packages/dataplatform/events/EventDto.h"

namespace varnholt {

// The events of a text that has one a line. What can't be read is reported and left out.
std::vector<EventDto> EventsFromLines(std::string_view text, ILogger& log);

}  // namespace varnholt
