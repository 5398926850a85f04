#include "tools/tables/Output.h"

#include <fstream>
#include <iterator>

namespace varnholt::tables {

void Output::Write(const std::string& file, const std::string& text) const {
  // What didn't change is left alone, so that nothing is built anew for it.
  std::ifstream old(_folder / file, std::ios::binary);
  if (old && std::string(std::istreambuf_iterator<char>(old), {}) == text) return;
  std::ofstream out;
  out.exceptions(std::ios::failbit | std::ios::badbit);
  out.open(_folder / file, std::ios::binary);
  out << text << std::flush;
}

}  // namespace varnholt::tables
