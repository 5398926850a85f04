#include "game/calendar/CalendarInstaller.h"

#include "base/container/Context.h"
#include "game/calendar/DailyRewardsBubbleController.h"
#include "game/calendar/DailyRewardsPanelController.h"
#include "game/calendar/DailyRewardsReminder.h"

namespace varnholt {

void InstallCalendar(Context& savegame, Context& game) {
  savegame.Single<DailyRewardsPersistence>();
  game.Single<DailyRewardsModel>();
}

void InstallCalendarViews(Context& game) {
  game.Single<CalendarTexts>();
  game.Single<DailyRewardsPanelView>();
  game.Single<DailyRewardsPanelController>();
  game.Single<DailyRewardsBubbleController>();
  game.Single<DailyRewardsReminder>();
}

}  // namespace varnholt
