#pragma once
#include <unordered_map>

#include "base/app/IEventBus.h"
#include "base/container/Serves.h"

namespace varnholt {

class ReactiveEventBus final : public IEventBus {
 public:
  using Interfaces = Serves<IEventBus>;

 protected:
  std::shared_ptr<void>& ChannelOf(const Type& type) override { return _channels[&type]; }

 private:
  std::unordered_map<const Type*, std::shared_ptr<void>> _channels;
};

}  // namespace varnholt
