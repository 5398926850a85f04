#pragma once
#include <algorithm>
#include <string>
#include <string_view>

namespace varnholt {

// Identity and name of a type, which may be only declared.
struct Type {
  std::string_view fullName;
  std::string Name() const;  // as one would say it: without namespaces
};

template <class T>
constexpr std::string_view NameOf() {
  std::string_view s = __PRETTY_FUNCTION__;  // "… [with T = NAME; …]" or "… [T = NAME]"
  s.remove_prefix(s.find("T = ") + 4);
  return s.substr(0, std::min(s.find(';'), s.size() - 1));
}

template <class T>
inline constexpr Type typeOf{NameOf<T>()};

}  // namespace varnholt
