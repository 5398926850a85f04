#pragma once
#include <cstdint>
#include <optional>
#include <vector>

namespace varnholt {

// Where a player goes on in a line of missions. Since the island was saved others may have come to that line,
// in its middle, too: so it isn't the place that counts, but the mission on its way.
std::int32_t PlaceInLine(const std::vector<std::int32_t>& line, std::optional<std::int32_t> mission,
                         std::int32_t savedPlace);

}  // namespace varnholt
