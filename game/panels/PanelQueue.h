#pragma once
#include <functional>
#include <queue>

#include "base/reactive/Scheduler.h"
#include "game/panels/PanelManagementService.h"

namespace varnholt {

// Whatever opens by itself waits here for its turn: rewards, chests, the welcome after an absence, news.
class PanelQueue {
 public:
  PanelQueue(IDisposer& life, const PanelManagementService& panels, Scheduler& scheduler);
  // Opens it when those before it have had their turn and no open panel holds it back.
  void Add(std::function<void()> open);

 private:
  void TryToOpen();
  void TryAfterPause();

  IDisposer& _life;
  const PanelManagementService& _panels;
  Scheduler& _scheduler;
  std::queue<std::function<void()>> _waiting;
};

}  // namespace varnholt
