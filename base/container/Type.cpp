/*
 * Makes the compiler's spelling of a type readable by deleting namespace prefixes and shortening
 * the string type wherever they occur, so inside template arguments too.
 */
#include "base/container/Type.h"

namespace varnholt {

std::string Type::Name() const {
  std::string name(fullName);
  for (std::string_view space : {"varnholt::", "{anonymous}::", "(anonymous namespace)::"})
    for (std::size_t at = 0; (at = name.find(space, at)) != std::string::npos;) name.erase(at, space.size());
  constexpr std::string_view text = "std::__cxx11::basic_string<char>";
  for (std::size_t at = 0; (at = name.find(text, at)) != std::string::npos;)
    name.replace(at, text.size(), "std::string");
  return name;
}

}  // namespace varnholt
