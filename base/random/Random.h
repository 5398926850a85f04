#pragma once
#include <optional>
#include <ranges>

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

}  // namespace varnholt
