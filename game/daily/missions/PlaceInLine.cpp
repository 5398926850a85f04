#include "game/daily/missions/PlaceInLine.h"

#include <algorithm>

namespace varnholt {

std::int32_t PlaceInLine(const std::vector<std::int32_t>& line, std::optional<std::int32_t> mission,
                         std::int32_t savedPlace) {
  const auto size = static_cast<std::int32_t>(line.size());
  if (mission) {
    const auto place = std::ranges::find(line, *mission);
    return place == line.end() ? savedPlace : static_cast<std::int32_t>(place - line.begin());
  }
  if (savedPlace <= 0 || savedPlace >= size) return savedPlace;
  // No mission on its way: the player has done all that there were when the island was saved. New missions
  // get higher numbers, so the player goes on behind the last one with an old number.
  std::vector<std::int32_t> numbers = line;
  std::ranges::sort(numbers);
  const std::int32_t newest = numbers[static_cast<std::size_t>(savedPlace - 1)];
  const auto last =
      std::find_if(line.rbegin(), line.rend(), [newest](std::int32_t m) { return m <= newest; });
  return static_cast<std::int32_t>(last.base() - line.begin());
}

}  // namespace varnholt
