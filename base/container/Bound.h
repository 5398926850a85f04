#pragma once
#include "base/container/Binding.h"

namespace varnholt {

void BindAs(Binding& binding, const ClassInfo& info);  // instead of what it was bound as

// What can be said about a binding once it is there.
template <class T>
class Bound {
 public:
  explicit Bound(Binding& binding) : _binding(binding) {}
  // Made when the context starts, also when nobody asks for it.
  Bound AtOnce() {
    _binding.atOnce = true;
    return *this;
  }
  // Bound as these only, whatever the class says.
  template <class... I>
  Bound As() {
    BindAs(_binding, InfoOf<T>(Serves<I...>{}));
    return *this;
  }

 private:
  Binding& _binding;
};

}  // namespace varnholt
