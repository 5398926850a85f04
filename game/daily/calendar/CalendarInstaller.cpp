/*
 * Registers the reward calendar in two steps, the state and its rules apart from what the player
 * sees. Only the persistence belongs to the savegame context; the model, texts, panel, bubble and
 * reminder go into the game context.
 */
#include "game/daily/calendar/CalendarInstaller.h"

#include "base/container/Context.h"
#include "game/daily/calendar/DailyRewardsBubbleController.h"
#include "game/daily/calendar/DailyRewardsPanelController.h"
#include "game/daily/calendar/DailyRewardsReminder.h"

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
