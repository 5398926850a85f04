#pragma once
#include "packages/promises/Promise.h"

namespace varnholt {

// Settles as another promise does, until somebody no longer wants to know. The other one goes on.
template <class A = void, class E = Exception>
class IDisposablePromise : public IPromise<A, E> {
 public:
  explicit IDisposablePromise(const IPromise<A, E>& of)
      : IPromise<A, E>(
            IPromise<A, E>::Create([&](const IResolver<A, E>& resolver) { resolver.Follow(of); })) {}
  void Dispose() const { this->Object()->Dispose(); }
};

template <class A, class E>
IDisposablePromise<A, E> CreateDisposablePromise(const IPromise<A, E>& promise) {
  return IDisposablePromise<A, E>(promise);
}

}  // namespace varnholt
