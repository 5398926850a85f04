#pragma once
#include <filesystem>
#include <fmt/format.h>
#include <fstream>
#include <string>

namespace varnholt::tables {

// One table on its way to a file: a comma-separated text whose first line names the columns.
class Sheet {
 public:
  explicit Sheet(const std::string& columns) : _text(columns + "\n") {}
  template <class... Cells>
  void Row(const Cells&... cells) {
    std::string line;
    ((line += fmt::format("{},", cells)), ...);
    line.back() = '\n';
    _text += line;
  }
  // Leaves the file alone when nothing changed, so that nothing is built anew for it.
  void Write(const std::filesystem::path& file) const {
    std::ifstream old(file, std::ios::binary);
    if (old && std::string(std::istreambuf_iterator<char>(old), {}) == _text) return;
    std::ofstream out;
    out.exceptions(std::ios::failbit | std::ios::badbit);
    out.open(file, std::ios::binary);
    out << _text << std::flush;
  }

 private:
  std::string _text;
};

}  // namespace varnholt::tables
