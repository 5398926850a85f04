#pragma once
#include <memory>

#include "base/reactive/Disposer.h"

namespace varnholt {

// The life of one object that is made while playing. It ends with the object or with the context, whichever
// is first.
class OwnLife {
 public:
  explicit OwnLife(IDisposer& outer) : _tie(OnDisposal(outer, [this] { _disposer.Dispose(); })) {}
  ~OwnLife() { End(); }
  void End() { _tie->Dispose(); }
  IDisposer& Owner() { return _disposer; }

 private:
  Disposer _disposer;
  Disposable _tie;
};

// The last handle silences the object at once; its memory goes when the outermost callback has returned, for
// it may have been dropped in a callback of its own.
template <class T>
std::shared_ptr<T> Owned(T* object, std::shared_ptr<OwnLife> life, void (*destroy)(void*)) {
  return std::shared_ptr<T>(object, [life = std::move(life), destroy](T* dropped) {
    if (life) life->End();
    CallbackScope::Later([dropped, life, destroy] { destroy(dropped); });
  });
}

}  // namespace varnholt
