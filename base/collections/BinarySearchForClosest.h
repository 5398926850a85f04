#pragma once
#include <functional>
#include <ranges>
#include <stdexcept>

namespace varnholt {

// The row whose key comes nearest to the value, from rows in ascending order; of two as near the lower one.
//   BinarySearchForClosest(levels, power, &ShipLevelsEntity::Param::battlePower)
// Of several rows with that very key it takes the one it meets first: which enemy sails depends on it.
template <std::ranges::random_access_range R, class F>
auto& BinarySearchForClosest(R&& rows, double value, F key) {
  const auto first = std::ranges::begin(rows);
  const auto power = [&](std::ptrdiff_t i) { return static_cast<double>(std::invoke(key, first[i])); };
  std::ptrdiff_t low = 0, high = std::ranges::ssize(rows) - 1;
  if (high < 0) throw std::out_of_range("There is no closest among no rows");
  if (value < power(low)) return first[low];
  if (value > power(high)) return first[high];
  while (low <= high) {
    const std::ptrdiff_t middle = (low + high) / 2;
    if (value < power(middle)) {
      high = middle - 1;
    } else if (value > power(middle)) {
      low = middle + 1;
    } else {
      return first[middle];
    }
  }
  return power(low) - value < value - power(high) ? first[low] : first[high];
}

}  // namespace varnholt
