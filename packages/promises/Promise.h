#pragma once
#include <vector>

#include "packages/promises/IPromise.h"

namespace varnholt {

// Where promises come from:
//   return Promise::Create<std::string>([&](const IResolver<std::string>& resolver) { … resolver.Resolve(id);
//   });
struct Promise {
  template <class A = void, class E = Exception, class F>
  static IPromise<A, E> Create(F setUp) {
    return IPromise<A, E>::template Derive<A, E>(std::move(setUp));
  }
  static IPromise<> Resolve() { return IPromise<>::Resolved(); }
  template <class A, class E = Exception>
  static IPromise<A, E> Resolve(A value) {
    return IPromise<A, E>::Resolved(std::move(value));
  }
  template <class A = void, class E = Exception>
  static IPromise<A, E> Reject(E reason) {
    return IPromise<A, E>::Rejected(std::move(reason));
  }
  static IPromise<Unit> ResolveUnit() { return IPromise<Unit>::Resolved(Unit{}); }
  static IPromise<Unit> RejectUnit(Exception reason) { return IPromise<Unit>::Rejected(std::move(reason)); }
  template <class A = void, class E = Exception>
  static IPromise<A, E> Never() {
    return Create<A, E>([](const auto&) {});
  }
};

}  // namespace varnholt
