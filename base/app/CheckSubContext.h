#pragma once
#include <memory>
#include <string>
#include <type_traits>
#include <vector>

#include "base/app/ISubContext.h"
#include "base/container/Context.h"

namespace varnholt {

// What every context offers, and therefore binds first: lifecycles that its objects can restart, and small
// contexts of its own.
void BindDisposers(Context& context);

template <class T>
struct PretendToGive {
  static void To(Context& context) { context.Instance(Pretend<T&>()); }
};
template <class T>
struct PretendToGive<std::shared_ptr<T>> {
  static void To(Context& context) {
    context.Instance(Pretend<T&>());
    if constexpr (!std::is_same_v<typename ServedBy<T>::type, Serves<T>>)
      context.From([]() -> T& { return Pretend<T&>(); }).template As<T>();
  }
};

// Every unfulfilled wish in the small context that this installer and arguments of these types would make.
template <class TInstaller, class... A>
std::vector<std::string> CheckSubContext(Context& parent) {
  Context context(typeOf<TInstaller>.Name(), &parent);
  BindDisposers(context);
  context.Instance(Pretend<ISubContext&>());
  (PretendToGive<A>::To(context), ...);
  context.Install<TInstaller>();
  return context.Check();
}

// The checks of all small contexts that the program ever makes.
inline std::vector<std::vector<std::string> (*)(Context& parent)>& AllSubContextChecks() {
  static std::vector<std::vector<std::string> (*)(Context&)> all;
  return all;
}
template <class TInstaller, class... A>
struct Listed {
  static inline const bool once = (AllSubContextChecks().push_back(&CheckSubContext<TInstaller, A...>), true);
};

}  // namespace varnholt
