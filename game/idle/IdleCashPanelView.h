#pragma once
#include <string>

#include "engine/text/Text.h"
#include "engine/ui/ProgressBar.h"
#include "game/ads/VideoButton.h"
#include "game/panels/PanelView.h"
#include "game/ships/ShipVisualUiView.h"

namespace varnholt {

// What the ships have earned while the player was away.
class IdleCashPanelView final : public PanelView {
 public:
  IdleCashPanelView(IDisposer& life, Stage& stage, const ViewLoader& loader)
      : PanelView(life, stage, loader, "IdleCashPanelView"), _ship(Part("Ship")) {}
  AroundPanel Around() const override { return {HudState(), kNoBottomHud}; }
  bool HoldsQueueBack() const override { return true; }
  void ShowShip(const ShipSprites& ship) { _ship.SetShipSpriteVisual(ship, FacingDirection::UpLeft, true); }
  void SetCash(const std::string& amount) { Part<Text>("Cash").SetText("<size=110>" + amount + "</size>"); }
  void SetTimeAway(const std::string& text) { Part<Text>("Time").SetText(text); }
  void SetShipsWorkOn(bool workOn) {  // without the player, or it is a goal
    Part("WorkOn").SetVisible(workOn);
    Part("Goal").SetVisible(!workOn);
  }
  void SetGoal(const std::string& text) { Part<Text>("Goal/Text").SetText(text); }
  void SetMaxTime(const std::string& text) { Part<Text>("MaxTime").SetText(text); }
  void SetRewardedTime(float share, const std::string& text) {
    Part<ProgressBar>("RewardedTime").SetValue(share);
    Part<Text>("RewardedTime/Text").SetText(text);
  }
  VideoButton WatchButton() const { return VideoButton(Part("WatchButton")); }
  const IReadOnlyButton& Collect() const { return Part<ReactiveButton>("CollectButton"); }

 private:
  ShipVisualUiView _ship;
};

}  // namespace varnholt
