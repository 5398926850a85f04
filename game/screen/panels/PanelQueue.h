#pragma once
#include <functional>
#include <queue>

#include "base/reactive/Scheduler.h"
#include "game/island/locations/ISceneLocationChanger.h"
#include "game/screen/panels/PanelManagementService.h"

namespace varnholt {

// Whatever opens by itself waits here for its turn: rewards, chests, the welcome after an absence, news.
// Nothing disturbs a battle.
class PanelQueue {
 public:
  PanelQueue(IDisposer& life, const PanelManagementService& panels, Scheduler& time,
             const ISceneLocationChanger* places);
  // Opens it when those before it have had their turn and no open panel holds it back.
  void Add(std::function<void()> open);
  // Whether something is shown that must not be disturbed.
  bool IsHeldBack() const;

 private:
  void TryToOpen();
  void TryAfterPause();

  IDisposer& _life;
  const PanelManagementService& _panels;
  Scheduler& _time;
  const ISceneLocationChanger* const _places;  // null where there is only one
  std::queue<std::function<void()>> _waiting;
};

}  // namespace varnholt
