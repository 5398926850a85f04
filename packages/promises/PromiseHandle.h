/*
 * Wraps a counted reference to a type-erased promise and turns a pair of functions into one
 * listener on it. Attach builds the listener; once the promise settles, OnSettled picks the
 * function and reads the outcome back as the handle's types.
 */
#pragma once
#include <stdexcept>

#include "packages/promises/AnyPromise.h"
#include "packages/promises/ResolverExtensions.h"

namespace varnholt {

// Points to a promise, or to none, and lets functions hear its outcome.
template <class A, class E>
class PromiseHandle {
 public:
  PromiseHandle() = default;
  explicit PromiseHandle(Ref<AnyPromise> promise) : _promise(std::move(promise)) {}
  explicit operator bool() const { return static_cast<bool>(_promise); }
  // Compares identity, not outcome; two empty handles are equal.
  bool operator==(const PromiseHandle& other) const { return _promise.get() == other._promise.get(); }
  const Ref<AnyPromise>& Object() const { return _promise; }

 protected:
  const Ref<AnyPromise>& Existing() const {
    // Attaching to an empty handle throws here, before any listener is made.
    if (!_promise) throw std::logic_error("There is no promise to wait for");
    return _promise;
  }
  struct Nothing {
    void operator()() const {}
  };
  template <class F, class G = Nothing>
  void Attach(IDisposer* owner, F onResolve, G onReject = {}) const {
    const Ref<AnyPromise>& promise = Existing();
    const Ref<PromiseListener> listener(new Handlers<F, G>(std::move(onResolve), std::move(onReject)));
    // The owner gets the listener before the promise does, so it is already held if Listen calls
    // back at once.
    if (owner) owner->Add(*listener);
    promise->Listen(*listener);
  }

 private:
  template <class F, class G>
  struct Handlers final : PromiseListener {
    Handlers(F f, G g) : onResolve(std::move(f)), onReject(std::move(g)) {}
    void OnSettled(const AnyPromise& promise) override {
      if (!promise.IsResolved()) {
        // Error() converts whatever reason type the promise has, so a handle for Exception need
        // not match it; any other E must be the promise's own.
        if constexpr (std::same_as<E, Exception>) {
          CallWith(onReject, promise.Error());
        } else {
          CallWith(onReject, promise.Outcome<E>());
        }
      } else if constexpr (std::is_void_v<A>) {
        // The stored value is never read here, so its type doesn't matter.
        CallWith(onResolve, Unit{});
      } else {
        CallWith(onResolve, promise.Outcome<A>());
      }
    }
    [[no_unique_address]] F onResolve;
    [[no_unique_address]] G onReject;
  };

  Ref<AnyPromise> _promise;
};

}  // namespace varnholt
