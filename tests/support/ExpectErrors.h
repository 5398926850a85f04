#pragma once
#include <string>
#include <vector>

namespace varnholt {

// An error inside a callback fails the test, unless one of these is alive to collect it.
class ExpectErrors {
 public:
  ExpectErrors();
  ~ExpectErrors();
  const std::vector<std::string>& Texts() const { return _texts; }

 private:
  friend struct FailOnErrors;
  std::vector<std::string> _texts;
};

}  // namespace varnholt
