/*
 * Captures the current calls with backtrace() and demangles the function name in each line where
 * there is one.
 */
#include "base/logging/CallStack.h"

#include <cstdlib>
#include <cxxabi.h>
#include <execinfo.h>
#include <memory>
#include <string_view>

namespace varnholt {
namespace {

// Both __cxa_demangle and backtrace_symbols return memory from malloc, so it needs free, not
// delete.
struct Free {
  void operator()(void* memory) const { std::free(memory); }
};

// "program(mangled+0x1f) [0x5581…]": the name becomes readable; the address serves where there is none.
std::string Readable(std::string_view line) {
  const std::size_t open = line.find('('), plus = line.find('+', open);
  // "game(+0x1f)" has no name between bracket and plus, so the line stays whole.
  if (plus == std::string_view::npos || plus == open + 1) return std::string(line);
  const std::string mangled(line.substr(open + 1, plus - open - 1));
  int status = 0;
  const std::unique_ptr<char, Free> name(abi::__cxa_demangle(mangled.c_str(), nullptr, nullptr, &status));
  // Names that are not mangled, such as main, fail to demangle and are used as they are.
  return (name ? name.get() : mangled) + std::string(line.substr(plus));
}

}  // namespace

std::string CallStack() {
  void* calls[64];
  const int count = backtrace(calls, 64);
  const std::unique_ptr<char*, Free> lines(backtrace_symbols(calls, count));
  std::string text;
  // Starts at 1 because entry 0 is this function itself.
  for (int i = 1; lines && i < count; ++i) text += Readable(lines.get()[i]) + "\n";
  return text;
}

}  // namespace varnholt
