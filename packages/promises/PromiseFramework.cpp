#include "packages/promises/PromiseFramework.h"

#include <cstdlib>
#include <cxxabi.h>
#include <memory>

#include "base/reactive/Subject.h"

namespace varnholt {
namespace {

const Subject<IUnhandledExceptionReport>& Reports() {
  static const Subject<IUnhandledExceptionReport> reports;
  return reports;
}

// Without its namespaces.
std::string ShortName(const std::type_info& type) {
  const std::unique_ptr<char, void (*)(void*)> full(
      abi::__cxa_demangle(type.name(), nullptr, nullptr, nullptr), std::free);
  const std::string name = full ? full.get() : type.name();
  const std::size_t colon = name.substr(0, name.find('<')).rfind("::");
  return colon == std::string::npos ? name : name.substr(colon + 2);
}

}  // namespace

const Observable<IUnhandledExceptionReport>& PromiseFramework::OnUnhandledException() { return Reports(); }

void PromiseFramework::Report(const Exception& error, const std::type_info& value,
                              const std::type_info& reason) {
  Reports().OnNext({error, ShortName(value), ShortName(reason)});
  try {
    error.Throw();
  } catch (...) {
    Callback::Failed();
  }
}

}  // namespace varnholt
