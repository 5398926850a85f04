#pragma once
#include <cstdint>
#include <utility>
#include <variant>
#include <vector>

#include "base/reactive/Callback.h"
#include "base/reactive/Fn.h"
#include "base/reactive/Ref.h"
#include "base/reactive/Unit.h"
#include "packages/promises/PromiseFramework.h"

namespace varnholt {

// A promise is one object with three faces: who doesn't care for the value, or hears every reason as an
// exception, sees it through a wider one. Main thread only, as all streams.
class AnyPromise {
 public:
  void Retain() { ++_refs; }
  void Release() {
    if (--_refs == 0) delete this;
  }
  virtual void Attach(Fn<void()> onResolve, Fn<void(const Exception&)> onReject) = 0;

 protected:
  virtual ~AnyPromise() = default;

 private:
  std::uint32_t _refs = 0;
};

template <class A>
class ValuePromise : public AnyPromise {
 public:
  using AnyPromise::Attach;
  virtual void AttachValue(Fn<void(const A&)> onResolve, Fn<void(const Exception&)> onReject) = 0;
  void Attach(Fn<void()> onResolve, Fn<void(const Exception&)> onReject) override {
    AttachValue([f = std::move(onResolve)](const A&) { f(); }, std::move(onReject));
  }
};

template <class A, class E>
class PromiseState final : public ValuePromise<A> {
 public:
  void AttachTyped(Fn<void(const A&)> onResolve, Fn<void(const E&)> onReject) {
    Ref<PromiseState> keep(this);
    if (_outcome.index() == kPending) {
      if (_abandoned) return;
      _listeners.push_back({std::move(onResolve), std::move(onReject)});
    } else {
      Callback callback;
      Tell({std::move(onResolve), std::move(onReject)});
    }
  }
  void AttachValue(Fn<void(const A&)> onResolve, Fn<void(const Exception&)> onReject) override {
    if constexpr (std::same_as<E, Exception>) {
      AttachTyped(std::move(onResolve), std::move(onReject));
    } else {
      AttachTyped(std::move(onResolve),
                  [g = std::move(onReject)](const E& reason) { g(PromiseFramework::ToException(reason)); });
    }
  }

  bool IsPending() const { return _outcome.index() == kPending && !_abandoned; }
  void Resolve(A value) { Settle<kResolved>(std::move(value)); }
  void Reject(E reason) { Settle<kRejected>(std::move(reason)); }
  // What ran for this promise has failed. Where no reason can be made of it, the promise never settles.
  void Fail(const Exception& error) {
    if (!IsPending()) return;
    if (auto reason = PromiseFramework::ToReason<E>(error)) {
      Reject(std::move(*reason));
    } else {
      Dispose();
      PromiseFramework::Report(error, typeid(A), typeid(E));
    }
  }
  // Silent for ever: what its listeners held is let go.
  void Dispose() {
    if (!IsPending()) return;
    _abandoned = true;
    const auto gone = std::move(_listeners);
  }

  // Nobody is left who could settle it: its listeners must not keep each other alive.
  void RetainResolver() {
    this->Retain();
    ++_resolvers;
  }
  void ReleaseResolver() {
    if (--_resolvers == 0) Dispose();
    this->Release();
  }

 private:
  enum { kPending, kResolved, kRejected };
  struct Listener {
    Fn<void(const A&)> onResolve;
    Fn<void(const E&)> onReject;
  };
  template <std::size_t kOutcome, class T>
  void Settle(T&& outcome) {
    if (!IsPending()) return;
    Ref<PromiseState> keep(this);
    Callback callback;
    _outcome.template emplace<kOutcome>(std::forward<T>(outcome));
    const auto listeners = std::move(_listeners);
    for (const Listener& listener : listeners) Tell(listener);
  }
  void Tell(const Listener& listener) {
    try {
      if (_outcome.index() == kResolved) {
        if (listener.onResolve) listener.onResolve(std::get<kResolved>(_outcome));
      } else if (listener.onReject) {
        listener.onReject(std::get<kRejected>(_outcome));
      }
    } catch (...) {
      PromiseFramework::Report(Exception::Current(), typeid(A), typeid(E));
    }
  }

  std::variant<std::monostate, A, E> _outcome;
  std::vector<Listener> _listeners;
  std::uint32_t _resolvers = 0;
  bool _abandoned = false;
};

}  // namespace varnholt
