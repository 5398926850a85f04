#pragma once
#include <string>

#include "base/errors/Exception.h"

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
  // Tells the stream, and the log as any error in a callback.
  static void ReportUnhandledException(const IUnhandledExceptionReport& report);
};

}  // namespace varnholt
