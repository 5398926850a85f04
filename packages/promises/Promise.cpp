/*
 * Makes promises that a scheduler settles later. The queued callback holds a copy of the resolver,
 * which keeps the promise pending until it runs.
 */
#include "packages/promises/Promise.h"

#include "base/reactive/Scheduler.h"

namespace varnholt {

IPromise<> Promise::NewFrame(Scheduler& scheduler) {
  return Create([&](const IResolver<>& resolver) { scheduler.Post([resolver] { resolver.Resolve(); }); });
}

IPromise<> Promise::Timer(IDisposer& owner, Scheduler& scheduler, std::int64_t milliseconds) {
  return Create([&](const IResolver<>& resolver) {
    scheduler.After(owner, milliseconds, [resolver] { resolver.Resolve(); });
  });
}

}  // namespace varnholt
