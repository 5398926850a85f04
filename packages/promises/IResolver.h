#pragma once
#include <optional>
#include <type_traits>
#include <utility>

#include "base/reactive/Unit.h"
#include "packages/promises/ReasonTraits.h"

namespace varnholt {

template <class A>
using Stored = std::conditional_t<std::is_void_v<A>, Unit, A>;

template <class A, class E>
class PromiseState final : public AnyPromise {
 public:
  void Resolve(A value) {
    if (IsPending()) Settle(Stage::Resolved, &_value.emplace(std::move(value)));
  }
  void Reject(E reason) {
    if (IsPending()) Settle(Stage::Rejected, &_reason.emplace(std::move(reason)));
  }
  void Fail(const Exception& error) {
    if (!IsPending()) return;
    const Ref<AnyPromise> keep(this);
    if (std::optional<E> reason = ToReason<E>(error, *this)) return Reject(std::move(*reason));
    Dispose();
    Report(error);
  }
  Exception Error() const override { return ToException(*_reason); }
  const Type& ValueType() const override { return typeOf<A>; }
  const Type& ReasonType() const override { return typeOf<E>; }

 private:
  std::optional<A> _value;
  std::optional<E> _reason;
};

// The settling side of a promise. Copies settle the same one, and only the first settlement counts. When the
// last copy goes while the promise is pending, it never settles.
template <class A = void, class E = Exception>
class IResolver {
  using State = PromiseState<Stored<A>, E>;

 public:
  explicit IResolver(Ref<State> state) : _state(std::move(state)) { _state->AddResolver(); }
  IResolver(const IResolver& other) : IResolver(other._state) {}
  IResolver(IResolver&& other) noexcept : _state(std::move(other._state)) {}
  IResolver& operator=(IResolver other) noexcept {
    std::swap(_state, other._state);
    return *this;
  }
  ~IResolver() {
    if (_state) _state->DropResolver();
  }

  void Resolve(Stored<A> value) const { _state->Resolve(std::move(value)); }
  void Resolve() const requires std::is_void_v<A> { _state->Resolve(Unit{}); }
  void Reject(E reason) const { _state->Reject(std::move(reason)); }
  // Settles as the other promise does.
  template <class P>
  void Follow(const P& promise) const {
    promise.Then([to = *this](const Stored<A>& value) { to.Resolve(value); },
                 [to = *this](const E& reason) { to.Reject(reason); });
  }
  bool IsPending() const { return _state->IsPending(); }
  // What ran for this promise threw. Where no reason can be made of it, the promise never settles.
  void Fail(const Exception& error) const { _state->Fail(error); }
  void Dispose() const { _state->Dispose(); }

 private:
  Ref<State> _state;
};

}  // namespace varnholt
