#pragma once
#include <string_view>

#include "base/reactive/DisposerType.h"
#include "base/reactive/IDisposer.h"

namespace varnholt {

// The life of a context, or of anything else that has things to end.
class Disposer final : public IDisposer {
 public:
  Disposer() = default;
  // The identifier tells child contexts apart; it is kept by whoever names them.
  explicit Disposer(DisposerType type, std::string_view identifier = {})
      : _type(type), _identifier(identifier) {}
  void Dispose() { EndAll(true); }

  DisposerType Type() const { return _type; }
  std::string_view Identifier() const { return _identifier; }

 private:
  DisposerType _type = DisposerType::SubContext;
  std::string_view _identifier;
};

}  // namespace varnholt
