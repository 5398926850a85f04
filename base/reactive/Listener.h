#pragma once
#include <cstdint>
#include <exception>
#include <type_traits>

#include "base/reactive/IDisposer.h"

namespace varnholt {

// Small values travel in registers, all others by reference.
template <class T>
using Pass = std::conditional_t<std::is_trivially_copyable_v<T> && sizeof(T) <= 16, T, const T&>;

class Source;
// A listener stands in two lists: its owner's, by the Link of Ending, and by this one its source's.
struct InSource : Link {};

// One subscription, seen from the source it listens to.
class Listener : public Ending, private InSource {
 public:
  // `up` feeds it; the end of one is the end of the other. Until then they hold each other.
  void EndsWith(Ending& up) {
    up.Retain();
    _up = &up;
    _behind = true;
  }
  virtual void OnCompleted() { Dispose(); }
  // Errors that nobody handles are reported like those of a callback.
  virtual void OnError(std::exception_ptr error) {
    CallbackScope::Report(error);
    Dispose();
  }

 protected:
  void OnEnd() override;  // leaves its source in constant time

 private:
  friend class Source;
  template <class T>
  friend class Core;
  union {
    Source* _source = nullptr;
    Ending* _up;
  };
  std::uint32_t _heard = 0;  // number of the latest value it heard
};

template <class T>
class Hears : public Listener {
 public:
  virtual void OnNext(Pass<T> value) = 0;
};

}  // namespace varnholt
