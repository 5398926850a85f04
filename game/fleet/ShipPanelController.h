#pragma once
#include "base/container/IInitializable.h"
#include "engine/text/Texts.h"
#include "game/fleet/ShipModelPool.h"
#include "game/fleet/ShipPanelView.h"
#include "game/island/IslandCamera.h"
#include "game/island/IslandView.h"

namespace varnholt {

// Opens at the sign beside the pier: here the ship is upgraded, and told to sail by itself.
class ShipPanelController final : public IInitializable {
 public:
  ShipPanelController(IDisposer& life, IslandView& island, IslandCamera& camera, ShipPanelView& view,
                      const ShipModelPool& ships, const ShipsData& data, const Texts& texts)
      : _life(life),
        _island(island),
        _camera(camera),
        _view(view),
        _ship(*ships.ShipModels().front()),
        _data(data),
        _texts(texts) {}
  void Initialize() override;

 private:
  void ShowLevel();
  void ShowAutomation();
  bool AutomationUnlocked() const;

  IDisposer& _life;
  IslandView& _island;
  IslandCamera& _camera;
  ShipPanelView& _view;
  ShipModel& _ship;
  const ShipsData& _data;
  const Texts& _texts;
};

}  // namespace varnholt
