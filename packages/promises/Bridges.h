#pragma once
#include "base/reactive/Merge.h"
#include "base/reactive/Scheduler.h"
#include "packages/promises/Combine.h"

namespace varnholt {

// Between promises, streams and time.

template <class A>
struct PromiseOrigin final : Origin<A> {
  explicit PromiseOrigin(IPromise<A> promise) : promise(std::move(promise)) {}
  void Attach(Hears<A>& l) override {
    Ref<Hears<A>> listener(&l);
    promise.Then(
        [listener](const A& value) {
          if (!listener->Ended()) listener->OnNext(value);
          if (!listener->Ended()) listener->OnCompleted();
        },
        [listener](const Exception& reason) {
          if (!listener->Ended()) listener->OnError(reason.Object());
        });
  }
  IPromise<A> promise;
};

// The value and the end, or the reason as the stream's error; for each subscriber anew.
template <class A>
Observable<A> ToObservable(const IPromise<A>& promise) {
  return Observable<A>(new PromiseOrigin<A>(promise));
}
inline Observable<Unit> ToObservable(const IPromise<>& promise) {
  return ToObservable(promise.ToUnitPromise());
}

// The stream's first value. A stream that ends without one leaves the promise for ever unsettled, unless
// there is a reason for that. The owner's end does too.
template <class A>
IPromise<A> FirstToPromise(IDisposer& owner, const Observable<A>& stream, Exception ifEmpty = {}) {
  return Promise::Create<A>([&](const IResolver<A>& resolver) {
    stream.First().Subscribe(
        owner, [resolver](Pass<A> value) { resolver.Resolve(value); },
        [resolver](std::exception_ptr error) { resolver.Reject(error); },
        [resolver, ifEmpty] {
          if (ifEmpty) resolver.Reject(ifEmpty);
        });
  });
}

// After so much game time; with 0 one frame later.
inline IPromise<> Timer(IDisposer& owner, Scheduler& scheduler, std::int64_t milliseconds) {
  return Promise::Create([&](const IResolver<>& resolver) {
    scheduler.After(owner, milliseconds, [resolver] { resolver.Resolve(); });
  });
}
inline IPromise<> NewFrame(Scheduler& scheduler) {
  return Promise::Create(
      [&](const IResolver<>& resolver) { scheduler.Post([resolver] { resolver.Resolve(); }); });
}

class TimeoutException : public std::runtime_error {
 public:
  TimeoutException() : std::runtime_error("The operation has timed out.") {}
};
template <class A>
IPromise<A> Timeout(IDisposer& owner, Scheduler& scheduler, const IPromise<A>& promise,
                    std::int64_t milliseconds) {
  return Combine::Race<A, Exception>({promise, Timer(owner, scheduler, milliseconds).ThenContinueWith([] {
                                        return Promise::Reject<A>(Exception::Make<TimeoutException>());
                                      })});
}

// Settles as the promise does, but in the next frame.
template <class A, class E>
IPromise<A, E> InNextFrame(Scheduler& scheduler, const IPromise<A, E>& promise) {
  return Promise::Create<A, E>([&](const IResolver<A, E>& resolver) {
    promise.Then(
        [&scheduler, resolver](const auto&... value) { scheduler.Post([=] { resolver.Resolve(value...); }); },
        [&scheduler, resolver](const E& reason) { scheduler.Post([=] { resolver.Reject(reason); }); });
  });
}

}  // namespace varnholt
