#pragma once
#include <functional>
#include <memory>
#include <string>
#include <type_traits>
#include <utility>

#include "base/app/CheckSubContext.h"
#include "base/errors/Exception.h"

namespace varnholt {

// Makes small contexts inside the one that it belongs to.
class ISubContextFactory {
 public:
  virtual ~ISubContextFactory() = default;

  // The small context is started when this returns, ticks from the next frame on, and ends with the owner at
  // the latest. Arguments given as shared_ptr are started, ticked and disposed by it; references are only
  // lent.
  template <class TInstaller, class... A>
  Ref<ISubContext> Create(IDisposer& owner, A&&... arguments) {
    static_cast<void>(&Listed<TInstaller, std::decay_t<A>...>::once);
    const std::string name = typeOf<TInstaller>.Name();
    return Make(owner, name, [&](Context& context) {
      (Give(context, std::forward<A>(arguments)), ...);
      const auto installer = context.MakeInstaller<TInstaller>();
      try {
        installer->Install(context);
      } catch (...) {
        InstallerFailed(name, Exception::Current());
      }
    });
  }

 protected:
  virtual Ref<ISubContext> Make(IDisposer& owner, const std::string& name,
                                const std::function<void(Context&)>& install) = 0;
  virtual void InstallerFailed(const std::string& installer, const Exception& error) = 0;

 private:
  template <class T>
  static void Give(Context& context, const std::shared_ptr<T>& argument) {
    context.Adopt(argument);
  }
  template <class T>
  static void Give(Context& context, T& argument) {
    context.Instance(argument);
  }
};

}  // namespace varnholt
