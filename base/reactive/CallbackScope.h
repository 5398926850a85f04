#pragma once
#include <exception>
#include <functional>
#include <utility>
#include <vector>

namespace varnholt {

// Stands around every call into the game's code: a frame, a timer, a tap, an answer. What ends inside may be
// the very object whose function is running, so its memory is freed only when the outermost scope closes.
class CallbackScope {
 public:
  CallbackScope() { ++depth; }
  CallbackScope(const CallbackScope&) = delete;
  ~CallbackScope() {
    if (--depth == 0 && !bin.empty()) Empty();
  }
  // Runs it when the outermost scope closes; at once where there is none.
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
  static void Failed() {  // inside catch (...)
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
