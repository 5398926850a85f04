#pragma once
#include "base/container/ClassInfo.h"
#include "base/reactive/Scheduler.h"
#include "base/reactive/Subject.h"

namespace varnholt {

// Lets the game begin anew with the savegame that is on the disk, while the process goes on.
class SceneManagementService final {
 public:
  using Interfaces = Serves<SceneManagementService>;
  SceneManagementService(IDisposer& life, Scheduler& scheduler) : _life(life), _scheduler(scheduler) {}

  // Returns at once; whoever asks ends with the next frame.
  void ReloadSavegame() {
    if (std::exchange(_requested, true)) return;
    _scheduler.NextFrame(_life, [this] {
      _requested = false;
      _onReload.OnNext();
    });
  }
  const Observable<Unit>& OnReload() const { return _onReload; }

 private:
  IDisposer& _life;
  Scheduler& _scheduler;
  Subject<Unit> _onReload;
  bool _requested = false;
};

}  // namespace varnholt
