#pragma once
#include "base/app/IDispatcher.h"
#include "base/container/Serves.h"
#include "base/reactive/Subject.h"

namespace varnholt {

// The game loop feeds it.
class ReactiveDispatcher final : public IDispatcher {
 public:
  using Interfaces = Serves<IDispatcher, ReactiveDispatcher>;

  const Observable<bool>& OnApplicationPause() const override { return Pause; }
  const Observable<Unit>& OnApplicationQuit() const override { return Quit; }
  const Observable<Unit>& EveryUpdate() const override { return Update; }
  const Observable<Unit>& EveryLateFrame() const override { return LateFrame; }

  const Subject<bool> Pause;
  const Subject<Unit> Quit, Update, LateFrame;
};

}  // namespace varnholt
