/*
 * Declares the controller that stands between NextStepModel, which picks the step, and
 * NextStepView. It holds the game state it needs by reference and keeps one optional step of its
 * own between calls. Building it only binds references; work starts with Initialize.
 */
#pragma once
#include "base/container/IInitializable.h"
#include "engine/tween/Tweens.h"
#include "game/camera/GameCameraModel.h"
#include "game/island/IslandView.h"
#include "game/logbook/NextStepModel.h"
#include "game/logbook/NextStepView.h"
#include "game/ships/ShipPanelModel.h"
#include "game/shipyard/ShipyardPanelTrigger.h"
#include "game/texts/LocalizationKeys.h"

namespace varnholt {

// Keeps the next step in sight while no panel is open, and leads the player there.
class NextStepController final : public IInitializable {
 public:
  // Where a step can lead.
  struct Ways {
    // Binds four references that can't be rebound, so what they refer to must outlive this object.
    Ways(const IslandView& island, GameCameraModel& camera, ShipPanelModel& ships,
         const ShipyardPanelTrigger& shipyard)
        : Island(island), Camera(camera), Ships(ships), Shipyard(shipyard) {}
    const IslandView& Island;
    GameCameraModel& Camera;
    ShipPanelModel& Ships;
    const ShipyardPanelTrigger& Shipyard;
  };
  NextStepController(IDisposer& life, NextStepView& view, const NextStepModel& model,
                     const ShipModelPool& ships, const DocksModelPool& docks, const ShipsData& data,
                     const PanelManagementService& panels, const LocalizationKeys& texts,
                     Scheduler& scheduler, Tweens& tweens, const Ways& ways)
      : _life(life),
        _view(view),
        _model(model),
        _ships(ships),
        _docks(docks),
        _data(data),
        _panels(panels),
        _texts(texts),
        _scheduler(scheduler),
        _tweens(tweens),
        _ways(ways) {}
  void Initialize() override;

 private:
  void Show();
  std::string TextFor(const NextStep& step) const;
  void Lead();

  IDisposer& _life;
  NextStepView& _view;
  const NextStepModel& _model;
  const ShipModelPool& _ships;
  const DocksModelPool& _docks;
  const ShipsData& _data;
  const PanelManagementService& _panels;
  const LocalizationKeys& _texts;
  Scheduler& _scheduler;
  Tweens& _tweens;
  // A reference too, not a copy: a temporary Ways passed to the constructor would dangle.
  const Ways& _ways;
  // Empty after construction. NextStepModel::Now can also return none, while IsDone and TextFor
  // need a real step, so test it before use.
  std::optional<NextStep> _step;
};

}  // namespace varnholt
