#pragma once
#include <optional>
#include <stdexcept>
#include <string>
#include <typeinfo>

#include "base/errors/Exception.h"
#include "base/reactive/Observable.h"

namespace varnholt {

// An error that no promise could carry on.
struct IUnhandledExceptionReport {
  varnholt::Exception Exception;
  std::string ValueType, ReasonType;
};

// A reason that is no exception, on its way to someone who listens for exceptions.
template <class E>
class PromiseException : public std::runtime_error {
 public:
  explicit PromiseException(E reason)
      : std::runtime_error("Promise was rejected."), Reason(std::move(reason)) {}
  const E Reason;
};

// How an exception becomes a reason of type E; specialise it for reasons that can be made from one.
template <class E>
struct ReasonTraits {
  static std::optional<E> FromException(const Exception&) { return {}; }
};

class PromiseFramework {
 public:
  static const Observable<IUnhandledExceptionReport>& OnUnhandledException();
  // Tells the stream, and the log as every error in a callback.
  static void Report(const Exception& error, const std::type_info& value, const std::type_info& reason);

  template <class E>
  static Exception ToException(const E& reason) {
    if constexpr (std::same_as<E, Exception>) {
      return reason;
    } else {
      return Exception::Make<PromiseException<E>>(reason);
    }
  }
  template <class E>
  static std::optional<E> ToReason(const Exception& error) {
    if constexpr (std::same_as<E, Exception>) {
      return error;
    } else {
      if (const auto* wrapped = error.As<PromiseException<E>>()) return wrapped->Reason;
      return ReasonTraits<E>::FromException(error);
    }
  }
};

}  // namespace varnholt
