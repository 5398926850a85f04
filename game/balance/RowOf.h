#pragma once
#include <algorithm>
#include <cstdint>
#include <fmt/format.h>
#include <stdexcept>
#include <type_traits>
#include <vector>

namespace varnholt {

// The first row with that key. Asking for one that nobody has entered throws.
template <class Row, class K>
const Row& RowOf(const std::vector<Row>& rows, K Row::*column, const std::type_identity_t<K>& key,
                 const char* config) {
  const auto row = std::ranges::find(rows, key, column);
  if (row == rows.end())
    throw std::out_of_range(fmt::format("{} has no row for {}", config, static_cast<std::int64_t>(key)));
  return *row;
}

}  // namespace varnholt
