#include "base/app/SubContextFactory.h"

#include "base/app/TickWith.h"
#include "base/reactive/CustomLifecycleFactory.h"

namespace varnholt {
namespace {

class SubContext final : public ISubContext {
 public:
  SubContext(std::string name, Context& parent)
      : _context(std::make_unique<Context>(std::move(name), &parent)),
        _endsWithParent(OnDisposal(parent.Lifetime(), [this] { Dispose(); })) {}

  IDisposer& Afterwards() override { return _afterwards; }
  Context& Inside() { return *_context; }

 protected:
  // Often called from inside: by the button that closes a battle. What runs there may still use this handle.
  void OnEnd() override {
    const CallbackScope scope;
    Context::Drop(std::move(_context));
    _afterwards.Dispose();
    _endsWithParent->Dispose();
    CallbackScope::Later([kept = Ref<SubContext>(this)] {});
  }

 private:
  std::unique_ptr<Context> _context;
  Disposer _afterwards;
  Disposable _endsWithParent;
};

}  // namespace

Ref<ISubContext> SubContextFactory::Make(IDisposer& owner, const std::string& name,
                                         const std::function<void(Context&)>& install) {
  if (_parent.Ended()) throw std::logic_error(name + " is asked for after " + _parent.Name() + " ended");
  const CallbackScope scope;  // the context may end while it starts
  const Ref<SubContext> handle(new SubContext(name, _parent));
  owner.Add(*handle);
  if (handle->Ended()) return handle;
  Context& context = handle->Inside();
  try {
    BindDisposers(context);
    context.Instance<ISubContext>(*handle);
    install(context);
    context.StartWhole();
    TickWith(_dispatcher, context);
  } catch (...) {
    handle->Dispose();
    throw;
  }
  return handle;
}

void SubContextFactory::InstallerFailed(const std::string& installer, const Exception& error) {
  _log.Error(error, "{0} failed; {1} goes on with what it had bound", installer, _parent.Name());
}

void BindDisposers(Context& context) {
  context.Each<CustomLifecycle>();
  context.Single<SubContextFactory>();
  context.Single<CustomLifecycleFactory>();
}

}  // namespace varnholt
