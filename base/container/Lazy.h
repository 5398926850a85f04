#pragma once
#include "base/container/Asking.h"

namespace varnholt {

void* MakeNow(Context& context, const Type& wanted);
void* IfMadeAlready(Context& context, const Type& wanted);

// A service that is made at its first use, such as the view of a panel that may never open.
template <class I>
class Lazy {
 public:
  explicit Lazy(const Asking& asking) : _context(&asking.context) {
    if (asking.rehearsal) asking.rehearsal->Note(typeOf<I>, Rehearsal::How::Lazily);
  }
  I& operator*() const {
    if (!_object) _object = static_cast<I*>(MakeNow(*_context, typeOf<I>));
    return *_object;
  }
  I* operator->() const { return &**this; }
  // Null while nobody has used it: what tidies up at the end must not make it for that.
  I* IfMade() const {
    if (!_object) _object = static_cast<I*>(IfMadeAlready(*_context, typeOf<I>));
    return _object;
  }

 private:
  Context* _context;
  mutable I* _object = nullptr;
};

}  // namespace varnholt
