/*
 * Connects the calendar's model to its panel. The base class gets the panel's life, view and
 * opening strategy; Show then fills the pages and wires the input for one opening. The model
 * decides what can be collected, so this class keeps no state of its own.
 */
#pragma once
#include "game/daily/calendar/CalendarTexts.h"
#include "game/daily/calendar/DailyRewardsModel.h"
#include "game/daily/calendar/DailyRewardsPanelView.h"
#include "game/rewards/gifts/RewardsDescriptionService.h"
#include "game/rewards/gifts/SpriteService.h"
#include "game/screen/messages/TextBannerService.h"
#include "game/screen/panels/PanelController.h"

namespace varnholt {

// Shows the calendar. Today's gift is taken with the button, or from its page.
class DailyRewardsPanelController final : public PanelController<DailyRewardsPanelView> {
 public:
  struct Surroundings {
    DailyRewardsModel& Calendar;
    const DailyRewardsConfig& Config;
    const SpriteService& Pictures;
    const RewardsDescriptionService& RewardDescriptions;
    const CalendarTexts& Texts;
    TextBannerService& Banners;
  };
  DailyRewardsPanelController(IDisposer& life, const Lazy<DailyRewardsPanelView>& view,
                              const PanelFramework& framework, const Surroundings& around)
      : PanelController(life, view, framework, PanelOpenStrategy::ReplaceTopMostPanel), _around(around) {}

 private:
  // What is subscribed here belongs to open, not to the controller's life, or handlers would pile
  // up with each opening.
  void Show(IDisposer& open) override;
  void ShowDay(IDisposer& open, const DailyRewardsMapping& gift);
  DailyRewardItemView::State StateOf(std::int32_t day) const;
  void ComeBackTomorrow() { _around.Banners.ShowBanner(_around.Texts.Get("ComeBackTomorrow")); }

  // A reference to the whole struct, which must therefore outlive the controller.
  const Surroundings& _around;
};

}  // namespace varnholt
