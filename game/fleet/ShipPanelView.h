/*
 * Gives the controller named setters for the panel's texts, bar and buttons, and hides where they
 * sit in the layout. Texts arrive finished, with units and markup, so nothing is calculated or
 * translated here.
 */
#pragma once
#include <string>

#include "engine/text/Text.h"
#include "engine/ui/ProgressBar.h"
#include "game/camera/AllowsRestrictedCameraMovement.h"
#include "game/panels/PanelView.h"

namespace varnholt {

// All about one ship.
class ShipPanelView final : public PanelView, public AllowsRestrictedCameraMovement {
 public:
  // The bar and the buttons are looked up once and kept; texts are looked up by path at each call.
  // Renaming a part in the layout means changing its name here too.
  ShipPanelView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : PanelView(life, stage, loader, "ShipPanelView"),
        _level(Part<ProgressBar>("LevelProgress")),
        _upgrade(Part<ReactiveButton>("UpgradeButton")),
        _automation(Part<ReactiveButton>("RouteAutomation")) {}

  Node& Frame() const { return Part("PanelRoot"); }  // the island is free around it
  void SetTitle(const std::string& text) { Part<Text>("Title").SetText(text); }
  void SetSpeed(const std::string& text) { Part<Text>("SpeedStatsView/Value").SetText(text); }
  void SetCapacity(const std::string& text) { Part<Text>("CapacityStatsView/Value").SetText(text); }
  void SetProduction(const std::string& text) { Part<Text>("ProductionStatsView/Value").SetText(text); }
  // Progress runs from 0 to 1, as ShipLevelModel::LevelProgress gives it.
  void SetProgressBar(float progress, const std::string& level, const std::string& milestone) {
    _level.SetValue(progress);
    Part<Text>("LevelProgress/LevelText").SetText(level);
    Part<Text>("LevelProgress/MilestoneText").SetText(milestone);
  }
  // Takes either a price with its coin or the text for the last level.
  void SetUpgradeCost(const std::string& text) { Part<Text>("UpgradeCost").SetText(text); }
  void SetCanUpgrade(bool can) { _upgrade.SetInteractable(can); }
  void SetAutomation(const std::string& text, bool unlocked) {
    Part<Text>("RouteAutomation/Label").SetText(text);
    _automation.SetInteractable(unlocked);
  }
  // Handed out for listening; switching the buttons goes through SetCanUpgrade and SetAutomation.
  const IReadOnlyButton& Upgrade() const { return _upgrade; }
  const IReadOnlyButton& RouteAutomation() const { return _automation; }

 private:
  ProgressBar& _level;
  ReactiveButton &_upgrade, &_automation;
};

}  // namespace varnholt
