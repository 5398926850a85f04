#pragma once
#include <cstddef>
#include <type_traits>
#include <utility>

#include "base/container/Wanted.h"

namespace varnholt {

// What has no constructor is filled in braces: not every compiler takes parentheses for that.
template <class T, class... Arguments>
concept FilledWith = std::is_aggregate_v<T> && requires {
  T{std::declval<Arguments>()...};
};
template <class T, class... Arguments>
concept MadeOf = FilledWith<T, Arguments...> ||
    (!std::is_aggregate_v<T> && std::is_constructible_v<T, Arguments...>);

// Calls the constructor of T: the given arguments first, then services for all that is left.
template <class T, class... Given>
struct Maker {
  static constexpr std::size_t kMostServices = 24;

  template <std::size_t>
  using Any = const Wanted&;
  template <std::size_t... I>
  static constexpr bool Fits(std::index_sequence<I...>) {
    return MadeOf<T, Given..., Any<I>...>;
  }
  // How many services it asks for, from `most` down to `most - sizeof...(N)`; -1: none of these.
  template <std::size_t most, std::size_t... N>
  static constexpr int CountDown(std::index_sequence<N...>) {
    int count = -1;
    ((Fits(std::make_index_sequence<most - N>{}) && (count = most - N, true)) || ...);
    return count;
  }
  static constexpr int Arity() {
    // A plain struct has no constructor; its members are its own and no wishes.
    if (FilledWith<T, Given...>) return 0;
    return CountDown<kMostServices>(std::make_index_sequence<kMostServices>{});
  }

  // Rehearsing, it makes nothing.
  static T* Make(const Asking& asking, Given... given) {
    constexpr int arity = Arity();
    if constexpr (arity >= 2 || (arity == 1 && sizeof...(Given) > 0)) {
      if (asking.rehearsal) asking.rehearsal->left = arity;
      return [&]<std::size_t... I>(std::index_sequence<I...>) {
        const Wanted wanted{{&asking}};
        return New(static_cast<Given&&>(given)..., (static_cast<void>(I), wanted)...);
      }
      (std::make_index_sequence<arity>{});
    } else if constexpr (MadeOf<T, Given...>) {
      if (asking.rehearsal) return nullptr;
      return New(static_cast<Given&&>(given)...);
    } else if constexpr (MadeOf<T, WantedBy<T>>) {
      if (asking.rehearsal) asking.rehearsal->left = 1;
      return New(WantedBy<T>{{&asking}});
    } else {
      constexpr bool asksForTooMany =
          CountDown<2 * kMostServices>(std::make_index_sequence<kMostServices>{}) > 0;
      static_assert(!asksForTooMany, "the constructor asks for more than 24 services: split the class");
      static_assert(asksForTooMany, "no constructor takes these arguments first and then services only");
    }
  }

 private:
  template <class... Arguments>
  static T* New(Arguments&&... arguments) {
    if constexpr (std::is_aggregate_v<T>)
      return new T{static_cast<Arguments&&>(arguments)...};
    else
      return new T(static_cast<Arguments&&>(arguments)...);
  }
};

}  // namespace varnholt
