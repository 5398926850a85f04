#pragma once
#include <memory>

#include "base/container/Asking.h"

namespace varnholt {

// Makes a T with arguments known only while playing; the rest comes from the context that declares the
// factory. A class says: using Factory = varnholt::Factory<Ship(int id)>; and the context: Makes<Ship>().
template <class Signature>
class Factory;
template <class T, class... A>
class Factory<T(A...)> {
 public:
  using Make = T* (*)(const Asking&, A...);
  Factory(const Asking& asking, Make make) : _context(asking.context), _binding(asking.making), _make(make) {}

  [[nodiscard]] std::shared_ptr<T> operator()(A... arguments) const {
    std::shared_ptr<OwnLife> own;
    T* made = _make(Asking::WhilePlaying(_context, _binding, own), static_cast<A&&>(arguments)...);
    return Owned(made, std::move(own), [](void* object) { delete static_cast<T*>(object); });
  }

 private:
  Context& _context;
  const Binding* _binding;
  Make _make;
};

// Whoever makes an object stores it or gives it to an owner.
template <class T>
void KeepWith(IDisposer& owner, std::shared_ptr<T> object) {
  OnDisposal(owner, [object = std::move(object)]() mutable { object.reset(); });
}

}  // namespace varnholt
