#pragma once
#include "base/app/IDispatcher.h"
#include "base/app/ISubContextFactory.h"
#include "base/logging/IMVPLogger.h"

namespace varnholt {

class SubContextFactory final : public ISubContextFactory {
 public:
  using Interfaces = Serves<ISubContextFactory>;
  SubContextFactory(Context& parent, IDispatcher& dispatcher, IMVPLogger& log)
      : _parent(parent), _dispatcher(dispatcher), _log(log) {}

 protected:
  Ref<ISubContext> Make(IDisposer& owner, const std::string& name,
                        const std::function<void(Context&)>& install) override;
  void InstallerFailed(const std::string& installer, const Exception& error) override;

 private:
  Context& _parent;
  IDispatcher& _dispatcher;
  IMVPLogger& _log;
};

// What every context offers, and therefore binds first: lifecycles that its objects can restart, and small
// contexts of its own.
void BindDisposers(Context& context);

// Every unfulfilled wish in the small context that this installer and arguments of these types would make.
template <class TInstaller, class... A>
std::vector<std::string> CheckSubContext(Context& parent) {
  Context context(typeOf<TInstaller>.Name(), &parent);
  BindDisposers(context);
  context.Instance(Pretend<ISubContext&>());
  (context.Instance(Pretend<A&>()), ...);
  context.Install<TInstaller>();
  return context.Check();
}

}  // namespace varnholt
