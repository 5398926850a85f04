#pragma once
#include <algorithm>
#include <functional>
#include <map>
#include <set>

#include "engine/storage/Assets.h"
#include "game/balance/ImportEntityProvider.h"

namespace varnholt {

// What the game's data must keep to, one sentence each.
struct Rule {
  const char* says;
  const char* table;  // in tools/tables
  bool (*holds)();
};

inline ImportEntityProvider Tables() { return ImportEntityProvider(Assets().Folder("tables")); }
// The rows of a table, in its order.
template <class T>
auto Rows() {
  return Tables().GetEntity<T>().Params;
}
// The same in groups.
template <class T, class K>
auto Rows(K T::Param::*key) {
  std::map<K, std::vector<typename T::Param>> groups;
  for (const auto& row : Rows<T>()) groups[row.*key].push_back(row);
  return groups;
}
template <class R, class F>
bool All(const R& rows, F holds) {
  return std::ranges::all_of(rows, holds);
}
template <class R, class F>
std::set<double> Values(const R& rows, F column) {
  std::set<double> values;
  for (const auto& row : rows) values.insert(static_cast<double>(std::invoke(column, row)));
  return values;
}
template <class R, class F>
bool Unique(const R& rows, F column) {
  return Values(rows, column).size() == rows.size();
}
// first, first + 1, first + 2 …
template <class R, class F>
bool Counts(const R& rows, F column, std::int32_t first) {
  return All(rows, [&](const auto& row) { return std::invoke(column, row) == first++; });
}
// Each row and the one before it.
template <class R, class F>
bool InPairs(const R& rows, F holds) {
  return std::ranges::adjacent_find(rows, [&](const auto& a, const auto& b) { return !holds(a, b); }) ==
         rows.end();
}

}  // namespace varnholt
