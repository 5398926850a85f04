#pragma once
#include <optional>
#include <utility>

#include "base/reactive/Fn.h"
#include "packages/promises/AnyPromise.h"
#include "packages/promises/PromiseException.h"

namespace varnholt {

// How an exception becomes a reason of type E. A reason type that can always be made from one says so here:
//   template <> struct ReasonTraits<LoadError> { static std::optional<LoadError> FromException(…) { … } };
template <class E>
struct ReasonTraits {
  static std::optional<E> FromException(const Exception&) { return {}; }
};

// The same for as long as it is registered. A newer one takes its place.
template <class E>
class ErrorTransformer final : public Ending {
 public:
  explicit ErrorTransformer(Fn<E(const Exception&)> f) : _f(std::move(f)) {}
  static Disposable Register(Fn<E(const Exception&)> f) {
    current = Ref<ErrorTransformer>(new ErrorTransformer(std::move(f)));
    return Disposable(current.get());
  }
  static std::optional<E> FromException(const Exception& error) {
    if (!current) return {};
    const Ref<ErrorTransformer> keep = current;
    return keep->_f(error);
  }

 private:
  void OnEnd() override {
    if (current.get() == this) current = {};
  }
  static inline Ref<ErrorTransformer> current;
  Fn<E(const Exception&)> _f;
};

template <class E>
Exception ToException(const E& reason) {
  if constexpr (std::same_as<E, Exception>) {
    return reason;
  } else if constexpr (std::derived_from<E, std::exception>) {
    return Exception::Make<E>(reason);
  } else {
    return Exception::Make<PromiseException<E>>(reason);
  }
}

// A reason for this promise: the exception itself, the one it carries, or one that can be made of it.
template <class E>
std::optional<E> ToReason(const Exception& error, const AnyPromise& promise) {
  if constexpr (std::same_as<E, Exception>) {
    return error;
  } else {
    if (const E* own = error.As<E>()) return *own;
    if (const auto* carrier = error.As<PromiseException<E>>()) return carrier->Reason;
    for (auto* make : {&ErrorTransformer<E>::FromException, &ReasonTraits<E>::FromException}) {
      try {
        if (std::optional<E> reason = make(error)) return reason;
      } catch (...) {
        promise.Report(Exception::Current());
      }
    }
    return {};
  }
}

}  // namespace varnholt
