/*
 * Holds a callable behind two function pointers, so that whoever stores or calls it depends on the
 * signature alone. The constructor puts the callable into _store or on the heap and sets _call and
 * _drop to match; calls, moves and destruction go through these. An empty Fn has a null _call, so
 * test it before calling where it may be empty.
 */
#pragma once
#include <cstddef>
#include <new>
#include <type_traits>
#include <utility>

namespace varnholt {

// A callable that is moved, never copied. Small ones need no memory of their own.
template <class Signature>
class Fn;
template <class R, class... A>
class Fn<R(A...)> {
 public:
  Fn() = default;
  template <class F>
  requires(!std::is_same_v<std::decay_t<F>, Fn>) Fn(F&& f) {
    using G = std::decay_t<F>;
    // Both conditions are needed: Take moves by copying bytes, and Drop runs no destructor for
    // what lies in _store. A lambda that captures a std::shared_ptr goes to the heap, however
    // small it is.
    if constexpr (sizeof(G) <= sizeof(_store) && std::is_trivially_copyable_v<G>) {
      new (_store) G(std::forward<F>(f));
      _call = [](void* s, A... a) -> R { return Call(*static_cast<G*>(s), static_cast<A&&>(a)...); };
    } else {
      *reinterpret_cast<void**>(_store) = new G(std::forward<F>(f));
      _call = [](void* s, A... a) -> R { return Call(**static_cast<G**>(s), static_cast<A&&>(a)...); };
      _drop = [](void* g) { delete static_cast<G*>(g); };
    }
  }
  Fn(Fn&& o) noexcept { Take(o); }
  Fn& operator=(Fn&& o) noexcept {
    if (this != &o) {
      Drop();
      Take(o);
    }
    return *this;
  }
  ~Fn() { Drop(); }
  explicit operator bool() const { return _call; }
  R operator()(A... a) const { return _call(const_cast<std::byte*>(_store), static_cast<A&&>(a)...); }

 private:
  template <class G>
  static R Call(G& g, A... a) {  // a callback may leave out the value
    if constexpr (std::is_invocable_v<G&, A...>)
      return static_cast<R>(g(static_cast<A&&>(a)...));
    else if constexpr (std::is_invocable_v<G&>)
      return static_cast<R>(g());
    else
      static_assert(
          std::is_invocable_v<G&, A...>,
          "the callback's parameter has another type than the value it is told: A, in the lines above");
  }
  // Leaves o empty, so that just one of the two deletes a heap callable. What this one held must
  // be dropped before.
  void Take(Fn& o) {
    __builtin_memcpy(_store, o._store, sizeof _store);
    _call = std::exchange(o._call, nullptr);
    _drop = std::exchange(o._drop, nullptr);
  }
  void Drop() {
    if (_drop) _drop(*reinterpret_cast<void**>(_store));
  }
  R (*_call)(void*, A...) = nullptr;
  void (*_drop)(void*) = nullptr;
  alignas(void*) std::byte _store[16]{};
};

}  // namespace varnholt
