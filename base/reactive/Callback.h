#pragma once
#include <exception>
#include <functional>
#include <utility>
#include <vector>

namespace varnholt {

// The outermost call from outside (frame phase, timer, tap, answer). Memory of what ended inside goes when it
// returns.
class Callback {
 public:
  Callback() { ++depth; }
  ~Callback() {
    if (--depth == 0 && !bin.empty()) Empty();
  }
  static void Later(std::function<void()> destroy) {
    if (depth == 0)
      destroy();
    else
      bin.push_back(std::move(destroy));
  }
  static inline std::function<void(std::exception_ptr)> onError;  // logs; a test fails instead
  static void Report(std::exception_ptr error) {
    if (onError) onError(error);
  }
  static void Failed() {
    if (onError)
      onError(std::current_exception());
    else
      throw;
  }

 private:
  static void Empty();
  static inline int depth = 0;
  static inline std::vector<std::function<void()>> bin;
};

}  // namespace varnholt
