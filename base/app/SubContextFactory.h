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

}  // namespace varnholt
