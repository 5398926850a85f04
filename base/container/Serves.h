#pragma once

namespace varnholt {

// What a class is bound as. It says: using Interfaces = Serves<IShips, IShipsData>; and without that it is
// bound as itself.
template <class... I>
struct Serves {};

template <class T>
struct ServedBy {
  using type = Serves<T>;
};
template <class T>
requires requires { typename T::Interfaces; }
struct ServedBy<T> {
  using type = typename T::Interfaces;
};

}  // namespace varnholt
