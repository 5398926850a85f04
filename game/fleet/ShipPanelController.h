/*
 * Ties the panel to the island's sign, the camera and the ship's models. The view comes lazily
 * through the base class, so what concerns the island is set up in Initialize and what needs the
 * view in InitializeView.
 */
#pragma once
#include "game/camera/GameCameraModel.h"
#include "game/fleet/ShipModelPool.h"
#include "game/fleet/ShipPanelView.h"
#include "game/island/IslandView.h"
#include "game/panels/PanelController.h"
#include "game/texts/LocalizationKeys.h"

namespace varnholt {

// Opens at the sign beside the pier: here the ship is upgraded, and told to sail by itself.
class ShipPanelController final : public PanelController<ShipPanelView> {
 public:
  ShipPanelController(IDisposer& life, IslandView& island, GameCameraModel& camera,
                      const Lazy<ShipPanelView>& view, const PanelFramework& framework,
                      const ShipModelPool& ships, const ShipsData& data, const LocalizationKeys& texts)
      : PanelController(life, view, framework, PanelOpenStrategy::OpenOnTop),
        _panels(framework.Panels),
        _island(island),
        _camera(camera),
        _ship(*ships.ShipModels()[0]),
        _data(data),
        _texts(texts) {}
  void Initialize() override;

 private:
  void InitializeView() override;
  void ShowLevel();
  void ShowAutomation();
  // Asks about the level only, not whether the ship sails by itself at present.
  bool AutomationUnlocked() const;

  PanelManagementService& _panels;
  IslandView& _island;
  GameCameraModel& _camera;
  // The pool's first ship, chosen at construction: the pool must not be empty then.
  ShipModel& _ship;
  const ShipsData& _data;
  const LocalizationKeys& _texts;
};

}  // namespace varnholt
