#pragma once
#include <algorithm>
#include <cstddef>
#include <functional>
#include <iterator>
#include <optional>
#include <string>
#include <string_view>
#include <type_traits>

namespace varnholt {

template <class E>
struct EnumName {
  E value;
  std::string_view name;
};

// The names of an enumeration, in one table beside it, in ascending order:
//   template <>
//   inline constexpr EnumName<Regulation> enumNames<Regulation>[] = {{Regulation::None, "None"}, …};
template <class E>
inline constexpr EnumName<E> enumNames[] = {{}};

// Names of values, as they stand in events and stored data.
template <class E>
struct EnumHelper {
  static constexpr const auto& Iterator = enumNames<E>;  // every value with its name
  static constexpr std::size_t Length = std::size(Iterator);
  static_assert(!Iterator[0].name.empty(), "this enumeration has no table of names");
  static_assert(std::ranges::is_sorted(Iterator, {},
                                       [](const auto& entry) {
                                         return static_cast<std::make_unsigned_t<std::underlying_type_t<E>>>(
                                             entry.value);
                                       }),
                "the table of names is out of order");

  static std::string NameOf(E value) {  // of an unknown one its number
    const auto found = std::ranges::find(Iterator, value, &EnumName<E>::value);
    return found != std::end(Iterator) ? std::string(found->name)
                                       : std::to_string(static_cast<std::underlying_type_t<E>>(value));
  }
  static std::optional<E> Parse(std::string_view name) {
    const auto found = std::ranges::find(Iterator, name, &EnumName<E>::name);
    if (found == std::end(Iterator)) return {};
    return found->value;
  }
};

}  // namespace varnholt
