#pragma once
#include <optional>
#include <ranges>
#include <string>

#include "base/random/IRandomRangeProvider.h"

namespace varnholt {

// One element, each with the same chance; nothing from an empty list. Reads the list once.
template <std::ranges::input_range R>
std::optional<std::ranges::range_value_t<R>> Random(R&& list, IRandomRangeProvider& luck) {
  std::optional<std::ranges::range_value_t<R>> pick;
  std::int32_t count = 0;
  for (auto&& element : list)
    if (luck.Range(0, ++count) == 0) pick = element;
  return pick;
}

// A name that nothing else has: 36 characters, such as "3f2b8c1e-9d04-4a7b-8c55-0e6f1a2b3c4d".
std::string NewGuid(IRandomRangeProvider& luck);

}  // namespace varnholt
