/*
 * Declares the controller that brings a ship's data, the panel's view and three helper controllers
 * together. Initialize listens for requests, InitializeView wires what is the same for each ship,
 * and ShowShip does the rest for each request. The helpers receive the lifetime _shown, so their
 * bindings end together with those made here.
 */
#pragma once
#include "game/battle/BattleUnlockModel.h"
#include "game/fleet/ShipModelPool.h"
#include "game/fleet/docks/DocksModelPool.h"
#include "game/fleet/ships/SelectedShipHighlightTrigger.h"
#include "game/fleet/ships/ShipPanelModel.h"
#include "game/fleet/ships/ShipSpritesConfig.h"
#include "game/fleet/shipyard/AvailableShipsModel.h"
#include "game/fleet/shipyard/ShipyardPanelTrigger.h"
#include "game/fleet/shipyard/ShipyardTutorialModel.h"
#include "game/harbour/shippanel/ShipAutomationController.h"
#include "game/harbour/shippanel/ShipCaptainController.h"
#include "game/harbour/shippanel/ShipPanelTexts.h"
#include "game/harbour/shippanel/ShipPanelView.h"
#include "game/harbour/shippanel/ShipUpgradeController.h"
#include "game/hud/BottomHudAnimationTrigger.h"
#include "game/island/IslandView.h"
#include "game/island/camera/CameraPosition.h"
#include "game/island/camera/GameCameraModel.h"
#include "game/screen/messages/ConfirmationService.h"
#include "game/screen/messages/TextBannerService.h"
#include "game/screen/panels/PanelController.h"
#include "game/screen/tutorial/TutorialArrowController.h"

namespace varnholt {

// Shows one ship, on the island or in the shipyard's inventory: here she is upgraded, told to sail by
// herself, moved and sold.
class ShipPanelController final : public PanelController<ShipPanelView> {
 public:
  // Holds references only, and the controller keeps a reference to the struct itself. Both the
  // struct and what it refers to must therefore outlive the controller.
  struct Surroundings {
    const ShipModelPool& Ships;
    const ShipsData& ShipTable;
    const ShipSpritesConfig& ShipSprites;
    ShipPanelModel& ShipPanel;
    SelectedShipHighlightTrigger& Highlight;
    // Answers which ship lies in which dock, while Docks below is asked for the sizes that are
    // free.
    const DocksPoolPersistence& OwnDocks;
    const DocksModelPool& Docks;
    const ShipyardTutorialModel& ShipyardGuide;
    const ShipyardPanelTrigger& ShipyardPanel;
    const AvailableShipsModel& Available;
    const BattleUnlockModel& BattleUnlock;
    BottomHudAnimationTrigger& BottomHud;
    ConfirmationService& Confirmations;
    TextBannerService& Banners;
    IslandView& Island;
    GameCameraModel& Camera;
    const TutorialArrowController::Factory& Arrows;
    const ShipPanelTexts& Texts;
  };
  ShipPanelController(IDisposer& life, const Lazy<ShipPanelView>& view, const PanelFramework& framework,
                      const Surroundings& around, ShipUpgradeController& upgrades,
                      ShipAutomationController& automation, ShipCaptainController& captain);
  // Only subscribes to triggers. The view arrives as a Lazy and is first used when a ship is
  // shown.
  void Initialize() override;

 private:
  void InitializeView() override;
  // The way in for each ship. ShowOnMap and ShowInInventory rely on it, since they add to _shown
  // without resetting it.
  void ShowShip(ShipModel& ship, const ShipPanelModel::Request& request);
  void ShowOnMap(ShipModel& ship);
  void ShowInInventory(ShipModel& ship);
  // `direction` is -1 or 1. With a single docked ship the step leads back to her.
  void GoToDock(int direction, const ShipModel& ship);
  void MoveToInventory(ShipModel& ship);
  void MoveToDock(ShipModel& ship);
  std::int32_t SuccessorOf(const ShipModel& ship) const;  // the type that shall have her dock, or 0
  void LookAt(const ShipModel& ship);
  void LookBack();

  const Surroundings& _around;
  ShipUpgradeController& _upgrades;
  ShipAutomationController& _automation;
  ShipCaptainController& _captain;
  CustomLifecycle _shown;                 // while one ship is shown
  std::optional<CameraPosition> _before;  // where the player looked when the panel opened for this ship
};

}  // namespace varnholt
