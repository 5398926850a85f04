#include "packages/promises/AggregateException.h"

namespace varnholt {

Exception AggregateException::Of(const std::vector<Exception>& exceptions) {
  std::vector<Exception> flat, level = exceptions;
  while (!level.empty()) {
    std::vector<Exception> deeper;
    for (const Exception& exception : level) {
      if (const auto* aggregate = exception.As<AggregateException>()) {
        deeper.insert(deeper.end(), aggregate->Inner.begin(), aggregate->Inner.end());
      } else if (exception) {
        flat.push_back(exception);
      }
    }
    level = std::move(deeper);
  }
  return flat.size() == 1 ? flat[0] : Exception::Make<AggregateException>(std::move(flat));
}

}  // namespace varnholt
