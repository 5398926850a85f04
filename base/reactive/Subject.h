#pragma once
#include "base/reactive/Observable.h"

namespace varnholt {

// A stream that somebody feeds. It remembers nothing: who subscribes hears only what comes later.
template <class T>
class Subject : public Observable<T> {
 public:
  Subject() : Observable<T>(new Core<T>()) {}
  void OnNext(Pass<T> value) const { core().Tell(value); }
  void OnNext() const requires std::same_as<T, Unit> { core().Tell(Unit{}); }
  void OnCompleted() const { core().Finish(nullptr); }
  void OnError(std::exception_ptr error) const { core().Finish(std::move(error)); }

 private:
  Core<T>& core() const { return *static_cast<Core<T>*>(this->_origin.get()); }
};

}  // namespace varnholt
