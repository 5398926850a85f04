#pragma once
#include <stdexcept>
#include <string>

namespace varnholt {

// A stored record that can't be read. The text names the place, what was expected and what stands there.
class RecordError : public std::runtime_error {
 public:
  using std::runtime_error::runtime_error;
};

}  // namespace varnholt
