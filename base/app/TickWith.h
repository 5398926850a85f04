#pragma once
#include "base/app/IDispatcher.h"
#include "base/container/Context.h"

namespace varnholt {

// From the next frame on the context's objects tick with the game, until the context ends.
inline void TickWith(const IDispatcher& dispatcher, Context& context) {
  dispatcher.EveryUpdate().Subscribe(context.Lifetime(), [&context] { context.Tick(); });
}

}  // namespace varnholt
