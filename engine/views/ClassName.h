#pragma once
#include <string_view>

#include "base/container/Context.h"

namespace varnholt {

// "ShipView"
template <class T>
constexpr std::string_view ClassName() {
  std::string_view name = NameOf<T>();
  if (const std::size_t colon = name.rfind(':'); colon != std::string_view::npos)
    name.remove_prefix(colon + 1);
  if (name.ends_with(']')) name.remove_suffix(1);
  return name;
}

}  // namespace varnholt
