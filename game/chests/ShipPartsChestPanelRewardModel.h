#pragma once
#include <queue>

#include "base/container/IInitializable.h"
#include "base/reactive/Scheduler.h"
#include "game/chests/ShipPartsChestModel.h"
#include "game/panels/PanelManagementService.h"

namespace varnholt {

// Shows the opened chests one after the other, and none while another reward is celebrated.
class ShipPartsChestPanelRewardModel final : public IInitializable {
 public:
  ShipPartsChestPanelRewardModel(IDisposer& life, const ShipPartsChestModel& chests,
                                 const PanelManagementService& panels, Scheduler& scheduler)
      : _life(life), _chests(chests), _panels(panels), _scheduler(scheduler) {}
  void Initialize() override;

  const Observable<ShipPartsChestLootDto>& ShowOverlay() const { return _showOverlay; }  // now

 private:
  void TryToShow();

  IDisposer& _life;
  const ShipPartsChestModel& _chests;
  const PanelManagementService& _panels;
  Scheduler& _scheduler;
  std::queue<ShipPartsChestLootDto> _waiting;
  Subject<ShipPartsChestLootDto> _showOverlay;
};

}  // namespace varnholt
