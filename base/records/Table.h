#pragma once
#include <string>
#include <string_view>
#include <vector>

#include "base/records/Fields.h"

namespace varnholt {

// Calls `row` for each line of a comma-separated text whose first line names the columns.
void ReadTable(std::string_view text, const std::string& file, void* rows,
               void (*row)(void* rows, Fields& fields));

// The rows in their order. Throws a RecordError that names file, line and column; every field needs its
// column and every column its field.
template <Record R>
std::vector<R> TableFrom(std::string_view text, const std::string& file) {
  std::vector<R> rows;
  ReadTable(text, file, &rows,
            [](void* all, Fields& f) { f(static_cast<std::vector<R>*>(all)->emplace_back()); });
  return rows;
}

void WriteTable(std::string& text, const void* rows, std::size_t count,
                void (*row)(const void* rows, std::size_t index, Fields& fields));

// The text that TableFrom reads.
template <Record R>
std::string ToTable(const std::vector<R>& rows) {
  std::string text;
  WriteTable(text, rows.data(), rows.size(), [](const void* all, std::size_t index, Fields& f) {
    f(*const_cast<R*>(static_cast<const R*>(all) + index));  // a writer only looks
  });
  return text;
}

}  // namespace varnholt
