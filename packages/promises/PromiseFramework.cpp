/*
 * Passes errors that no promise could carry to one stream shared by the whole program, then to the
 * callback log.
 */
#include "packages/promises/PromiseFramework.h"

#include "base/reactive/Subject.h"

namespace varnholt {
namespace {

const Subject<IUnhandledExceptionReport>& Reports() {
  // Built on first use, so it is ready even for static initialisers elsewhere.
  static const Subject<IUnhandledExceptionReport> reports;
  return reports;
}

}  // namespace

std::string IUnhandledExceptionReport::ToString() const {
  return "Unhandled Exception for IPromise<" + ValueType + ", " + ReasonType + ">: " + Exception.Message();
}

const Observable<IUnhandledExceptionReport>& PromiseFramework::OnUnhandledException() { return Reports(); }

void PromiseFramework::ReportUnhandledException(const IUnhandledExceptionReport& report) {
  // Subscribers hear of the error before it is logged.
  Reports().OnNext(report);
  CallbackScope::Report(report.Exception.Object());
}

}  // namespace varnholt
