#pragma once
#include "base/reactive/Observable.h"

namespace varnholt {

template <class T>
class Subject : public Observable<T> {
 public:
  Subject() : Observable<T>(new Core<T>()) {}
  void OnNext(Pass<T> value) const { static_cast<Core<T>*>(this->_origin.get())->Tell(value); }
};

}  // namespace varnholt
