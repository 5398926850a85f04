#pragma once
#include <string>

#include "packages/promises/ReasonTraits.h"

namespace varnholt {

template <class T>
class Observable;

// An error that no promise could carry on: a handler threw it, or no reason could be made of it.
struct IUnhandledExceptionReport {
  varnholt::Exception Exception;
  std::string ValueType, ReasonType;  // of the promise
  std::string ToString() const;
};

struct PromiseFramework {
  static const Observable<IUnhandledExceptionReport>& OnUnhandledException();
  // From now on the function makes the reasons of type E, until the handle is disposed or another one comes.
  template <class E>
  static Disposable RegisterErrorTransformer(Fn<E(const Exception&)> f) {
    return ErrorTransformer<E>::Register(std::move(f));
  }
  // Tells the stream, and the log as any error in a callback.
  static void ReportUnhandledException(const IUnhandledExceptionReport& report);
};

}  // namespace varnholt
