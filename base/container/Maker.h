#pragma once
#include <cstddef>
#include <utility>

#include "base/container/Wanted.h"

namespace varnholt {

// Calls the constructor of T: the given arguments first, then services for all that is left.
template <class T, class... Given>
struct Maker {
  template <std::size_t>
  using Any = const Wanted&;
  template <std::size_t... I>
  static constexpr bool Fits(std::index_sequence<I...>) {
    return std::is_constructible_v<T, Given..., Any<I>...>;
  }
  static constexpr int Arity() {
    // A plain struct has no constructor; its members are its own and no wishes.
    if (std::is_aggregate_v<T> && std::is_constructible_v<T, Given...>) return 0;
    constexpr std::size_t most = 24;
    return []<std::size_t... N>(std::index_sequence<N...>) {
      int arity = -1;
      ((Fits(std::make_index_sequence<most - N>{}) && (arity = most - N, true)) || ...);
      return arity;
    }
    (std::make_index_sequence<most>{});
  }

  // Rehearsing, it makes nothing.
  static T* Make(const Asking& asking, Given... given) {
    constexpr int arity = Arity();
    if constexpr (arity >= 2 || (arity == 1 && sizeof...(Given) > 0)) {
      if (asking.rehearsal) asking.rehearsal->left = arity;
      return [&]<std::size_t... I>(std::index_sequence<I...>) {
        const Wanted wanted{{&asking}};
        return new T(static_cast<Given&&>(given)..., (static_cast<void>(I), wanted)...);
      }
      (std::make_index_sequence<arity>{});
    } else if constexpr (std::is_constructible_v<T, Given...>) {
      if (asking.rehearsal) return nullptr;
      return new T(static_cast<Given&&>(given)...);
    } else {
      static_assert(std::is_constructible_v<T, WantedBy<T>>,
                    "no constructor takes these arguments first and then services only");
      if (asking.rehearsal) asking.rehearsal->left = 1;
      return new T(WantedBy<T>{{&asking}});
    }
  }
};

}  // namespace varnholt
