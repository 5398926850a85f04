#include "base/container/Type.h"

namespace varnholt {

std::string Type::Name() const {
  std::string name(fullName);
  for (std::string_view space : {"varnholt::", "{anonymous}::", "(anonymous namespace)::"})
    for (std::size_t at = 0; (at = name.find(space, at)) != std::string::npos;) name.erase(at, space.size());
  return name;
}

}  // namespace varnholt
