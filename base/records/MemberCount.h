#pragma once
#include <cstddef>
#include <cstdlib>
#include <type_traits>

namespace varnholt {

struct Anything {
  template <class T>
  operator T&() const {
    std::abort();  // nobody calls it: it only has to fit
  }
};

// How many members a plain structure has: as many values as it can be made from. 0 for one with constructors
// of its own, as nobody can tell.
template <class T, class... Values>
consteval std::size_t MemberCount() {
  if constexpr (!std::is_aggregate_v<T>)
    return 0;
  else if constexpr (requires { T{Values()..., Anything()}; })
    return MemberCount<T, Values..., Anything>();
  else
    return sizeof...(Values);
}

}  // namespace varnholt
