#pragma once
#include <exception>
#include <string>
#include <utility>

namespace varnholt {

// A handle to any thrown object. Copies are the same object: it keeps its identity and its type on every way.
class Exception {
 public:
  Exception() = default;  // none
  Exception(std::exception_ptr object) : _object(std::move(object)) {}
  template <class T, class... A>
  static Exception Make(A&&... a) {
    return std::make_exception_ptr(T(std::forward<A>(a)...));
  }
  static Exception Current() { return std::current_exception(); }  // inside catch (...)

  std::string Message() const;
  template <class T>
  const T* As() const {  // null when it is no T
    if (!_object) return nullptr;
    try {
      std::rethrow_exception(_object);
    } catch (const T& object) {
      return &object;
    } catch (...) {
      return nullptr;
    }
  }
  [[noreturn]] void Throw() const { std::rethrow_exception(_object); }
  const std::exception_ptr& Object() const { return _object; }
  explicit operator bool() const { return _object != nullptr; }
  bool operator==(const Exception&) const = default;

 private:
  std::exception_ptr _object;
};

}  // namespace varnholt
