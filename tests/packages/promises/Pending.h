#pragma once
#include <optional>
#include <stdexcept>

#include "packages/promises/Promise.h"

namespace varnholt {

// A promise that the test settles itself.
template <class A = int, class E = Exception>
struct Pending {
  std::optional<IResolver<A, E>> resolver;
  IPromise<A, E> promise = Promise::Create<A, E>([this](const IResolver<A, E>& r) { resolver = r; });
};

inline Exception Error(const char* text) { return Exception::Make<std::runtime_error>(text); }

}  // namespace varnholt
