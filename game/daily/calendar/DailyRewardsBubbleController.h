/*
 * Puts the calendar's bubble into the HUD and ties it to the model. The bubble shows while the
 * calendar is unlocked, carries an exclamation mark while a gift can be collected, and opens the
 * panel on a tap. Nothing is polled: both follow the model's properties.
 */
#pragma once
#include "game/daily/calendar/DailyRewardsModel.h"
#include "game/daily/calendar/DailyRewardsPanelView.h"
#include "game/hud/IHudBubbles.h"
#include "game/screen/panels/PanelRequests.h"

namespace varnholt {

// The way to the calendar. A mark says that today's gift waits.
class DailyRewardsBubbleController final : public IInitializable {
 public:
  DailyRewardsBubbleController(IDisposer& life, IHudBubbles& bubbles, const DailyRewardsModel& calendar,
                               OpenPanelService& openPanels)
      : _life(life), _bubbles(bubbles), _calendar(calendar), _openPanels(openPanels) {}
  void Initialize() override {
    // The tap handler holds this controller by pointer, so the controller must live as long as the
    // bubble can be tapped.
    _bubbles.Add(_life, {.Place = HudBubblePlace::DailyRewards,
                         .Icon = "icon_calendar",
                         .IsVisible = _calendar.IsUnlocked(),
                         .OnTap = [this] { _openPanels.OpenPanel<DailyRewardsPanelView>(); },
                         .Notification = _calendar.CanCollect().Select(
                             [](bool can) { return std::string(can ? "!" : ""); })});
  }

 private:
  IDisposer& _life;
  IHudBubbles& _bubbles;
  const DailyRewardsModel& _calendar;
  OpenPanelService& _openPanels;
};

}  // namespace varnholt
