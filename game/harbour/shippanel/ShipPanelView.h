#pragma once
#include <string>

#include "engine/ui/ProgressBar.h"
#include "game/fleet/ships/ShipStatsView.h"
#include "game/fleet/ships/ShipVisualUiView.h"
#include "game/fleet/tavern/CaptainPortraitView.h"
#include "game/island/camera/AllowsRestrictedCameraMovement.h"
#include "game/screen/panels/PanelView.h"

namespace varnholt {

// All about one ship.
class ShipPanelView final : public PanelView, public AllowsRestrictedCameraMovement {
 public:
  ShipPanelView(IDisposer& life, Stage& stage, const ViewLoader& loader);
  AroundPanel Around() const override { return {.Hud = HudState()}; }

  void SetTitle(const std::string& text) { Part<Text>("Title").SetText(text); }
  void SetRemainingTime(const std::string& text) { Part<Text>("RemainingTime").SetText(text); }
  void SetProgressBar(float progress, const std::string& level, bool leadsOn) {
    Part<ProgressBar>("LevelProgress").SetValue(progress);
    Part<Text>("LevelText").SetText(level);
    Part("Milestone/Gain").SetVisible(leadsOn);
  }
  void SetUpgradeCost(const std::string& text) { Part<Text>("UpgradeCost").SetText(text); }
  void SetCanUpgrade(bool can) {
    Button("UpgradeButton").SetInteractable(can);
    Part("UpgradeArrow").SetVisible(can);
  }
  // Whoever holds the button has to press it again.
  void LetGoOfUpgrade() { Part<ReactiveButton>("UpgradeButton").CancelButtonClick(); }
  void SetCanMoveToDock(bool can) { Button("MoveToDock").SetInteractable(can); }
  void SetIsInventory(bool inventory) {
    Part("Inventory").SetVisible(inventory);
    Part("Shade").SetVisible(inventory);  // between her and the shipyard
    Part("Map").SetVisible(!inventory);
  }
  void SetMoveToInventoryVisible(bool visible);  // the automation takes its place
  void SetRouteAutomationState(bool isOn, bool isUnlocked, const std::string& text);
  void SetSailingStatsVisible(bool sailing);
  void SetBattlesUnlocked(bool unlocked) {
    Part("BattleStatsButton/Lock").SetVisible(!unlocked);
    Part("BattleStatsButton/Off").SetPosition({unlocked ? 0.f : 18.f, -4});  // beside the lock
    Button("BattleStatsButton").SetInteractable(unlocked);
  }
  void SetCaptainVisible(bool visible);  // the panel is lower without the captain's row
  void SetChangeCaptainText(const std::string& text) {
    Part<Text>("ChangeCaptainButton/Label").SetText(text);
  }
  void ShakeCost();  // there is not enough gold
  void Punch();      // all values that grow
  void Celebrate();  // a level that changes her looks

  // Buttons by their names in the layout
  IButton& Button(std::string_view name) const { return Part<ReactiveButton>(name); }
  Node& Place(std::string_view name) const { return Part(name); }

  ShipVisualUiView Ship;
  CaptainPortraitView Captain;
  ShipStatsView Speed, Capacity, Production, Health, Reload, Attack, Damage;

 private:
  void ShowTab(const std::string& name, bool selected);
  const ISprites& _sprites;
  Tweens& _tweening;
  SerialDisposable _shake;
};

}  // namespace varnholt
