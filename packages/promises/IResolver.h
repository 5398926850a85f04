#pragma once
#include "packages/promises/PromiseState.h"

namespace varnholt {

template <class A>
using Stored = std::conditional_t<std::is_void_v<A>, Unit, A>;

// The settling side of a promise. Only the first settlement counts. When the last copy goes while the promise
// is pending, it never settles.
template <class A = void, class E = Exception>
class IResolver {
 public:
  explicit IResolver(Ref<PromiseState<Stored<A>, E>> state) : _state(std::move(state)) {
    _state->RetainResolver();
  }
  IResolver(const IResolver& other) : IResolver(other._state) {}
  IResolver(IResolver&& other) noexcept : _state(std::exchange(other._state, {})) {}
  IResolver& operator=(IResolver other) noexcept {
    std::swap(_state, other._state);
    return *this;
  }
  ~IResolver() {
    if (_state) _state->ReleaseResolver();
  }

  void Resolve(Stored<A> value) const { _state->Resolve(std::move(value)); }
  void Resolve() const requires std::is_void_v<A> { _state->Resolve(Unit{}); }
  void Reject(E reason) const { _state->Reject(std::move(reason)); }
  bool IsPending() const { return _state->IsPending(); }

  // What ran for this promise threw.
  void Fail(const Exception& error) const { _state->Fail(error); }
  void Dispose() const { _state->Dispose(); }

 private:
  Ref<PromiseState<Stored<A>, E>> _state;
};

}  // namespace varnholt
