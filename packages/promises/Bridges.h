#pragma once
#include <stdexcept>
#include <vector>

#include "base/reactive/ContinueWith.h"
#include "base/reactive/Merge.h"
#include "base/reactive/Scheduler.h"
#include "packages/promises/Promise.h"

namespace varnholt {

// Between promises, time and streams.

class TimeoutException : public std::runtime_error {
 public:
  explicit TimeoutException(const std::string& message = "The operation has timed out.")
      : std::runtime_error(message) {}
};
template <class A, class E>
IPromise<A, E> IPromise<A, E>::Timeout(IDisposer& owner, Scheduler& scheduler,
                                       std::int64_t milliseconds) const requires std::same_as<E, Exception> {
  return Timeout(owner, scheduler, milliseconds, Exception::Make<TimeoutException>());
}
template <class A, class E>
IPromise<A, E> IPromise<A, E>::Timeout(IDisposer& owner, Scheduler& scheduler, std::int64_t milliseconds,
                                       E reason) const {
  return Create([&](const IResolver<A, E>& resolver) {
    const Disposable timer = scheduler.After(owner, milliseconds, [=] { resolver.Reject(reason); });
    Finally([timer] { timer->Dispose(); });  // once settled it can't be late
    resolver.Follow(*this);
  });
}
template <class A, class E>
IPromise<A, E> IPromise<A, E>::OnMainThread(Scheduler& scheduler) const {
  return Create([&](const IResolver<A, E>& resolver) {
    Then([&scheduler, resolver](const V& value) { scheduler.Post([=] { resolver.Resolve(value); }); },
         [&scheduler, resolver](const E& reason) { scheduler.Post([=] { resolver.Reject(reason); }); });
  });
}

template <class A>
struct PromiseOrigin final : Origin<A> {
  explicit PromiseOrigin(Ref<AnyPromise> promise) : promise(std::move(promise)) {}
  struct Teller final : PromiseListener {
    explicit Teller(Hears<A>& l) : listener(&l) {}
    void OnSettled(const AnyPromise& promise) override {
      const Ref<Hears<A>> l = std::move(listener);
      if (l->Ended()) return;
      if (!promise.IsResolved()) return l->OnError(promise.Error().Object());
      try {
        l->OnNext(promise.Outcome<A>());
      } catch (...) {
        l->Dispose();
        throw;
      }
      if (!l->Ended()) l->OnCompleted();
    }
    Ref<Hears<A>> listener;
  };
  void Attach(Hears<A>& l) override {
    const Ref<PromiseListener> teller(new Teller(l));
    l.EndsWith(*teller);
    promise->Listen(*teller);
  }
  Ref<AnyPromise> promise;
};
template <class A, class E>
Observable<Stored<A>> IPromise<A, E>::ToObservable() const {
  return Observable<V>(new PromiseOrigin<V>(std::is_void_v<A> ? ToUnitPromise().Object() : this->Existing()));
}

// The stream's first value; its error is the reason. When the stream ends without a value the promise is
// rejected with `ifStreamEmpty`, or never settles without one. Nor does it after the owner's end.
template <class A>
IPromise<A> FirstToPromise(IDisposer& owner, const Observable<A>& stream, Exception ifStreamEmpty = {}) {
  return Promise::Create<A>([&](const IResolver<A>& resolver) {
    stream.First().Subscribe(
        owner, [resolver](Pass<A> value) { resolver.Resolve(value); },
        [resolver](std::exception_ptr error) { resolver.Reject(error); },
        [resolver, ifStreamEmpty] {
          if (ifStreamEmpty) resolver.Reject(ifStreamEmpty);
        });
  });
}
// All of its values, once it has completed.
template <class A>
IPromise<std::vector<A>> AllToPromise(IDisposer& owner, const Observable<A>& stream) {
  return Promise::Create<std::vector<A>>([&](const IResolver<std::vector<A>>& resolver) {
    const auto values = std::make_shared<std::vector<A>>();
    stream.Subscribe(
        owner, [values](Pass<A> value) { values->push_back(value); },
        [resolver](std::exception_ptr error) { resolver.Reject(error); },
        [resolver, values] { resolver.Resolve(std::move(*values)); });
  });
}

// The streams' SelectMany and ContinueWith, for functions that return a promise.
template <class S, class F>
concept Promises = requires {
  typename std::invoke_result_t<F&, Pass<typename S::Element>>::Reason;
};
template <class S, class F>
requires Promises<S, F>
auto SelectMany(const S& source, F f) {
  return SelectMany(source, [f](Pass<typename S::Element> v) mutable { return f(v).ToObservable(); });
}
template <class S, class F>
requires Promises<S, F>
auto ContinueWith(const S& source, F f) {
  return ContinueWith(source, [f](Pass<typename S::Element> v) mutable { return f(v).ToObservable(); });
}

}  // namespace varnholt
