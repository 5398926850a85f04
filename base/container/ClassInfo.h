#pragma once
#include <cstddef>
#include <cstdint>
#include <type_traits>

#include "base/container/IDisposable.h"
#include "base/container/IInitializable.h"
#include "base/container/ITickable.h"
#include "base/container/Serves.h"
#include "base/container/Type.h"

namespace varnholt {

struct Face {
  const Type* type;
  std::ptrdiff_t offset;
};

// All that a context knows of a class: plain tables, so that a class costs little to compile.
struct ClassInfo {
  const Type* type;
  void (*destroy)(void*);
  const Face* faces;
  int faceCount;
  std::ptrdiff_t initializable, tickable, disposable;  // -1: is none
  bool StartsByItself() const { return initializable >= 0 || tickable >= 0 || disposable >= 0; }
};

// Looking at an object as one of its interfaces moves the pointer by a fixed amount.
template <class T, class I>
std::ptrdiff_t OffsetOf() {
  if constexpr (!std::is_base_of_v<I, T>) {
    return -1;
  } else {
    constexpr std::uintptr_t any = 1 << 16;
    return std::ptrdiff_t(reinterpret_cast<std::uintptr_t>(static_cast<I*>(reinterpret_cast<T*>(any))) - any);
  }
}

template <class T, class... I>
const ClassInfo& InfoOf(Serves<I...>) {
  static_assert((std::is_base_of_v<I, T> && ...), "the class does not implement an interface it lists");
  static const Face faces[] = {{&typeOf<I>, OffsetOf<T, I>()}...};
  static const ClassInfo info{&typeOf<T>,
                              [](void* object) { delete static_cast<T*>(object); },
                              faces,
                              sizeof...(I),
                              OffsetOf<T, IInitializable>(),
                              OffsetOf<T, ITickable>(),
                              OffsetOf<T, IDisposable>()};
  return info;
}
template <class T>
const ClassInfo& InfoOf() {
  return InfoOf<T>(typename ServedBy<T>::type{});
}

}  // namespace varnholt
