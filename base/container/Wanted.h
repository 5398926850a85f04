#pragma once
#include <memory>
#include <type_traits>

#include "base/container/All.h"
#include "base/container/Asking.h"
#include "base/container/Lazy.h"

namespace varnholt {

template <class T>
inline constexpr bool isHolder = false;
template <class T>
inline constexpr bool isHolder<std::shared_ptr<T>> = true;
template <class T>
inline constexpr bool isHolder<Lazy<T>> = true;
template <class T>
inline constexpr bool isHolder<All<T>> = true;
template <class T>
concept Service = std::is_class_v<T> && !isHolder<std::remove_const_t<T>>;

// Stands for "whatever the constructor wants here": the compiler asks it to become the parameter's type.
struct WantedHolder {
  const Asking* asking;
  template <Service I>
  operator I*() const {  // null when nobody binds it
    return static_cast<I*>(asking->Find(typeOf<std::remove_const_t<I>>));
  }
  template <class I>
  operator std::shared_ptr<I>() const {  // a new one
    return std::static_pointer_cast<I>(asking->New(typeOf<I>));
  }
  template <class I>
  operator Lazy<I>() const {
    return Lazy<I>(*asking);
  }
  template <class I>
  operator All<I>() const {
    return All<I>(asking->All(typeOf<I>));
  }
};

struct Wanted : WantedHolder {
  template <Service I>
  operator I&() const {
    return *static_cast<I*>(asking->Get(typeOf<std::remove_const_t<I>>));
  }
};

// The same for a lone parameter, which must not be mistaken for a copy of T.
template <class T>
struct WantedBy : WantedHolder {
  template <class I>
  requires(Service<I> && !std::is_same_v<std::remove_const_t<I>, T>) operator I&() const {
    return *static_cast<I*>(this->asking->Get(typeOf<std::remove_const_t<I>>));
  }
};

}  // namespace varnholt
