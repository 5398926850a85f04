#include "packages/promises/Combine.h"

namespace varnholt {

Exception AggregateException::Of(const std::vector<Exception>& exceptions) {
  // Aggregates inside are opened, level by level.
  std::vector<Exception> flat, open = exceptions;
  while (!open.empty()) {
    std::vector<Exception> deeper;
    for (const Exception& exception : open) {
      if (const auto* aggregate = exception.As<AggregateException>()) {
        deeper.insert(deeper.end(), aggregate->Inner.begin(), aggregate->Inner.end());
      } else if (exception) {
        flat.push_back(exception);
      }
    }
    open = std::move(deeper);
  }
  return flat.size() == 1 ? flat[0] : Exception::Make<AggregateException>(std::move(flat));
}

}  // namespace varnholt
