#pragma once
#include <stdexcept>
#include <vector>

#include "base/errors/Exception.h"

namespace varnholt {

// Several exceptions as one.
class AggregateException : public std::runtime_error {
 public:
  explicit AggregateException(std::vector<Exception> inner)
      : std::runtime_error("One or more errors occurred."), Inner(std::move(inner)) {}
  const std::vector<Exception> Inner;

  // A single one stays itself; aggregates inside are opened, level by level.
  static Exception Of(const std::vector<Exception>& exceptions);
};

}  // namespace varnholt
